export { UnbuiltScreen as SavedCard } from '@/components/layout/UnbuiltScreen';
