export { UnbuiltScreen as PostPaidScreen } from '@/components/layout/UnbuiltScreen';
