export { UnbuiltScreen as PaymentMethod } from '@/components/layout/UnbuiltScreen';
