export { UnbuiltScreen as ContactUsScreen } from '@/components/layout/UnbuiltScreen';
