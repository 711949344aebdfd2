export { UnbuiltScreen as PaymentRedirectionNote } from '@/components/layout/UnbuiltScreen';
