export { UnbuiltScreen as PaymentWithCard } from '@/components/layout/UnbuiltScreen';
