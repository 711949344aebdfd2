export { UnbuiltScreen as UserPaymentMethod } from '@/components/layout/UnbuiltScreen';
