export { UnbuiltScreen as Help } from '@/components/layout/UnbuiltScreen';
