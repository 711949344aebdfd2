export { UnbuiltScreen as ConfirmOrderScreen } from '@/components/layout/UnbuiltScreen';
