export { UnbuiltScreen as WelcomeScreen } from '@/components/layout/UnbuiltScreen';
