export { UnbuiltScreen as CustomiseUi } from '@/components/layout/UnbuiltScreen';
