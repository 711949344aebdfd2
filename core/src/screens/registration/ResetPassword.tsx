export { UnbuiltScreen as ResetPassword } from '@/components/layout/UnbuiltScreen';
