export { UnbuiltScreen as ContractInfo } from '@/components/layout/UnbuiltScreen';
