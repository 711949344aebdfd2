export { UnbuiltScreen as FreeSimDetails } from '@/components/layout/UnbuiltScreen';
