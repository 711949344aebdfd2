export { UnbuiltScreen as UsageDetailsWithFilterScreen } from '@/components/layout/UnbuiltScreen';
