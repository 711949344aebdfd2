export { UnbuiltScreen as SimPortKeepExistingSimChoice } from '@/components/layout/UnbuiltScreen';
