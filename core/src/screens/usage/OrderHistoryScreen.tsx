export { UnbuiltScreen as OrderHistoryScreen } from '@/components/layout/UnbuiltScreen';
