export { UnbuiltScreen as tuvoraConnectedDetails } from '@/components/layout/UnbuiltScreen';
