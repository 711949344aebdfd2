export { UnbuiltScreen as PersonalDetailsScreenNL } from '@/components/layout/UnbuiltScreen';
