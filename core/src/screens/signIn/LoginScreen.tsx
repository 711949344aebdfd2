export { UnbuiltScreen as LoginScreen } from '@/components/layout/UnbuiltScreen';
