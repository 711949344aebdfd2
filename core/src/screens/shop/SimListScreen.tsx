export { UnbuiltScreen as SimListScreen } from '@/components/layout/UnbuiltScreen';
