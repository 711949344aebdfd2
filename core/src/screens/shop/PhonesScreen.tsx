export { UnbuiltScreen as PhonesScreen } from '@/components/layout/UnbuiltScreen';
