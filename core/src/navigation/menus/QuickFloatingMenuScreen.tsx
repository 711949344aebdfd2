export { UnbuiltScreen as QuickFloatingMenuScreen } from '@/components/layout/UnbuiltScreen';
