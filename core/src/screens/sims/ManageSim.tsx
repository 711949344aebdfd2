export { UnbuiltScreen as ManageSim } from '@/components/layout/UnbuiltScreen';
