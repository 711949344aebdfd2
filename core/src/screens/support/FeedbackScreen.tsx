export { UnbuiltScreen as FeedbackScreen } from '@/components/layout/UnbuiltScreen';
