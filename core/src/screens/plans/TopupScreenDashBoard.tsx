export { UnbuiltScreen as TopupScreenDashBoard } from '@/components/layout/UnbuiltScreen';
