export { UnbuiltScreen as FmvnoOrderConfirmationPage } from '@/components/layout/UnbuiltScreen';
