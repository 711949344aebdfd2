export { UnbuiltScreen as SurveyScreen } from '@/components/layout/UnbuiltScreen';
