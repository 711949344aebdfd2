export { UnbuiltScreen as FmvnoOrderDetailsPage } from '@/components/layout/UnbuiltScreen';
