export { UnbuiltScreen as FilledPersonalDetailsScreen } from '@/components/layout/UnbuiltScreen';
