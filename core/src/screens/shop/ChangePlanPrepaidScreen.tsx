export { UnbuiltScreen as ChangePlanPrepaidScreen } from '@/components/layout/UnbuiltScreen';
