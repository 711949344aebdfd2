export { UnbuiltScreen as StatementsScreen } from '@/components/layout/UnbuiltScreen';
