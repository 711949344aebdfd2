export { UnbuiltScreen as TermCondition } from '@/components/layout/UnbuiltScreen';
