export { UnbuiltScreen as OrderNewSimLandingPage } from '@/components/layout/UnbuiltScreen';
