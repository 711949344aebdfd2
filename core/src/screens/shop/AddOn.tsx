export { UnbuiltScreen as AddOn } from '@/components/layout/UnbuiltScreen';
