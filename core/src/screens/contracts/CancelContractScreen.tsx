export { UnbuiltScreen as CancelContractScreen } from '@/components/layout/UnbuiltScreen';
