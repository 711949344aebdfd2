export { UnbuiltScreen as PortInTemporaryNumberScreen } from '@/components/layout/UnbuiltScreen';
