export { UnbuiltScreen as OrderDetails } from '@/components/layout/UnbuiltScreen';
