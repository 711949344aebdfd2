export { UnbuiltScreen as AddressVerificationScreen } from '@/components/layout/UnbuiltScreen';
