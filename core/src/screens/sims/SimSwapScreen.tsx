export { UnbuiltScreen as SimSwapScreen } from '@/components/layout/UnbuiltScreen';
