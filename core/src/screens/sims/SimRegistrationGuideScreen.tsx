export { UnbuiltScreen as SimRegistrationGuideScreen } from '@/components/layout/UnbuiltScreen';
