export { UnbuiltScreen as RoamingRateFinderScreen } from '@/components/layout/UnbuiltScreen';
