export { UnbuiltScreen as RetentionPromoScreen } from '@/components/layout/UnbuiltScreen';
