export { UnbuiltScreen as WebViewerScreen } from '@/components/layout/UnbuiltScreen';
