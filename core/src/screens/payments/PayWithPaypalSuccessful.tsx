export { UnbuiltScreen as PayWithPaypalSuccessful } from '@/components/layout/UnbuiltScreen';
