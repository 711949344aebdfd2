export { UnbuiltScreen as ProductLanding } from '@/components/layout/UnbuiltScreen';
