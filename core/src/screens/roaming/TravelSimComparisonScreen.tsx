export { UnbuiltScreen as TravelSimComparisonScreen } from '@/components/layout/UnbuiltScreen';
