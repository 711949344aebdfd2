export { UnbuiltScreen as OrderNewSim } from '@/components/layout/UnbuiltScreen';
