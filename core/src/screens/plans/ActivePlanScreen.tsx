export { UnbuiltScreen as ActivePlanScreen } from '@/components/layout/UnbuiltScreen';
