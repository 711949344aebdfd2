export { UnbuiltScreen as TopUpCredit } from '@/components/layout/UnbuiltScreen';
