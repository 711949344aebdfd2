export { UnbuiltScreen as FmvnoLandingPage } from '@/components/layout/UnbuiltScreen';
