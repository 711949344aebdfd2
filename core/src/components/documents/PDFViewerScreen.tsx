export { UnbuiltScreen as PDFViewerScreen } from '@/components/layout/UnbuiltScreen';
