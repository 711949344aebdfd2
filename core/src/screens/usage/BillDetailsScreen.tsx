export { UnbuiltScreen as BillDetailsScreen } from '@/components/layout/UnbuiltScreen';
