export { UnbuiltScreen as RoamingRateFinderResultScreen } from '@/components/layout/UnbuiltScreen';
