export { UnbuiltScreen as PortInLandingScreen } from '@/components/layout/UnbuiltScreen';
