export { UnbuiltScreen as BestSimOnlyDealsDetail } from '@/components/layout/UnbuiltScreen';
