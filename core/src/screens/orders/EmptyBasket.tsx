export { UnbuiltScreen as EmptyBasket } from '@/components/layout/UnbuiltScreen';
