export { UnbuiltScreen as PersonalDetails } from '@/components/layout/UnbuiltScreen';
