export { UnbuiltScreen as Rewards } from '@/components/layout/UnbuiltScreen';
