export { UnbuiltScreen as PortInVerifyNumberScreen } from '@/components/layout/UnbuiltScreen';
