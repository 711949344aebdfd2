export { UnbuiltScreen as ProductsPage } from '@/components/layout/UnbuiltScreen';
