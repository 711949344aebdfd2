export { UnbuiltScreen as EmailSupportScreen } from '@/components/layout/UnbuiltScreen';
