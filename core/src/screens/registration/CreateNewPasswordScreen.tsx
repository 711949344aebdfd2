export { UnbuiltScreen as CreateNewPasswordScreen } from '@/components/layout/UnbuiltScreen';
