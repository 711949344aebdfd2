export { UnbuiltScreen as PostPaidPersonalDetailsScreen } from '@/components/layout/UnbuiltScreen';
