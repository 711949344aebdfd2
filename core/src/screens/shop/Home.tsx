export { UnbuiltScreen as Home } from '@/components/layout/UnbuiltScreen';
