export { UnbuiltScreen as ReferAndEarnScreen } from '@/components/layout/UnbuiltScreen';
