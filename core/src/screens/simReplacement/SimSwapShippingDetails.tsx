export { UnbuiltScreen as SimSwapShippingDetails } from '@/components/layout/UnbuiltScreen';
