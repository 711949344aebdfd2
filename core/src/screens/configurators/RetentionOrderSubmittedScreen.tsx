export { UnbuiltScreen as RetentionOrderSubmittedScreen } from '@/components/layout/UnbuiltScreen';
