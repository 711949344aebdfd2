export { UnbuiltScreen as ChangePasswordScreen } from '@/components/layout/UnbuiltScreen';
