export { UnbuiltScreen as NumberSelectionScreen } from '@/components/layout/UnbuiltScreen';
