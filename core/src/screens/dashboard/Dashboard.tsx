export { UnbuiltScreen as Dashboard } from '@/components/layout/UnbuiltScreen';
