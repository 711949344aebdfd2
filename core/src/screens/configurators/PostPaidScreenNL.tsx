export { UnbuiltScreen as PostPaidScreenNL } from '@/components/layout/UnbuiltScreen';
