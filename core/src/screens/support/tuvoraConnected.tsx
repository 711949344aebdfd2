export { UnbuiltScreen as tuvoraConnected } from '@/components/layout/UnbuiltScreen';
