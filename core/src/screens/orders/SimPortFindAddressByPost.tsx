export { UnbuiltScreen as SimPortFindAddressByPost } from '@/components/layout/UnbuiltScreen';
