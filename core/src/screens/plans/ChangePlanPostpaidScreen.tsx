export { UnbuiltScreen as ChangePlanPostpaidScreen } from '@/components/layout/UnbuiltScreen';
