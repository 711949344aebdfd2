export { UnbuiltScreen as Confirmation } from '@/components/layout/UnbuiltScreen';
