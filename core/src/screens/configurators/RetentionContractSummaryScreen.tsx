export { UnbuiltScreen as RetentionContractSummaryScreen } from '@/components/layout/UnbuiltScreen';
