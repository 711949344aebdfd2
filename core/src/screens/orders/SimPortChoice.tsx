export { UnbuiltScreen as SimPortChoice } from '@/components/layout/UnbuiltScreen';
