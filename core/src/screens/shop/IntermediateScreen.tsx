export { UnbuiltScreen as IntermediateScreen } from '@/components/layout/UnbuiltScreen';
