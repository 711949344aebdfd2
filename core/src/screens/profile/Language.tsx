export { UnbuiltScreen as Language } from '@/components/layout/UnbuiltScreen';
