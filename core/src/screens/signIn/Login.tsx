export { UnbuiltScreen as Login } from '@/components/layout/UnbuiltScreen';
