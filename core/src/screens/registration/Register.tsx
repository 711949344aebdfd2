export { UnbuiltScreen as Register } from '@/components/layout/UnbuiltScreen';
