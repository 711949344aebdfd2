export { UnbuiltScreen as Introduction } from '@/components/layout/UnbuiltScreen';
