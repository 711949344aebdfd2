export { UnbuiltScreen as UsageDetailsScreen } from '@/components/layout/UnbuiltScreen';
