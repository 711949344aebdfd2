export { UnbuiltScreen as SimPortSelectedProductOverview } from '@/components/layout/UnbuiltScreen';
