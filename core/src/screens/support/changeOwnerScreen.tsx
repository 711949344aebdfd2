export { UnbuiltScreen as changeOwnerScreen } from '@/components/layout/UnbuiltScreen';
