export { UnbuiltScreen as AddPayPal } from '@/components/layout/UnbuiltScreen';
