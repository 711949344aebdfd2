export { UnbuiltScreen as CommunityScreen } from '@/components/layout/UnbuiltScreen';
