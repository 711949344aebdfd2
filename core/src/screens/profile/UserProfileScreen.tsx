export { UnbuiltScreen as UserProfileScreen } from '@/components/layout/UnbuiltScreen';
