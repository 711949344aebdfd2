export { UnbuiltScreen as AddressFormDetails } from '@/components/layout/UnbuiltScreen';
