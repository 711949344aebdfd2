export { UnbuiltScreen as VerifyPhone } from '@/components/layout/UnbuiltScreen';
