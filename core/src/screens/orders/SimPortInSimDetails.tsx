export { UnbuiltScreen as SimPortInSimDetails } from '@/components/layout/UnbuiltScreen';
