export { UnbuiltScreen as PayWithPaypal } from '@/components/layout/UnbuiltScreen';
