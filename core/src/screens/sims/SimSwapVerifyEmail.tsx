export { UnbuiltScreen as SimSwapVerifyEmail } from '@/components/layout/UnbuiltScreen';
