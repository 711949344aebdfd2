export { UnbuiltScreen as CallSupportScreen } from '@/components/layout/UnbuiltScreen';
