export { UnbuiltScreen as PortInVerifyPacScreen } from '@/components/layout/UnbuiltScreen';
