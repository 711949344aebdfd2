export { UnbuiltScreen as VerifyMobileConfirmationScreen } from '@/components/layout/UnbuiltScreen';
