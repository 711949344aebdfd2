export { UnbuiltScreen as UKRewardsScreen } from '@/components/layout/UnbuiltScreen';
