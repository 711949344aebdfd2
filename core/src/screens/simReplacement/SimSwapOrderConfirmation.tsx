export { UnbuiltScreen as SimSwapOrderConfirmation } from '@/components/layout/UnbuiltScreen';
