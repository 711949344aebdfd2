export { UnbuiltScreen as FloatingMenuScreen } from '@/components/layout/UnbuiltScreen';
