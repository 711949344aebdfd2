export { UnbuiltScreen as WebViewScreen } from '@/components/layout/UnbuiltScreen';
