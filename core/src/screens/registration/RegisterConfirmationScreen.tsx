export { UnbuiltScreen as RegisterConfirmationScreen } from '@/components/layout/UnbuiltScreen';
