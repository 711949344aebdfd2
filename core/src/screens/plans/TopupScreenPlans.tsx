export { UnbuiltScreen as TopupScreenPlans } from '@/components/layout/UnbuiltScreen';
