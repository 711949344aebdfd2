export { UnbuiltScreen as PaymentsScreen } from '@/components/layout/UnbuiltScreen';
