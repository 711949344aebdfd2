export { UnbuiltScreen as NetworkChangeScreen } from '@/components/layout/UnbuiltScreen';
