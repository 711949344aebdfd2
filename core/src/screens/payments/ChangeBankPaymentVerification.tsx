export { UnbuiltScreen as ChangeBankPaymentVerification } from '@/components/layout/UnbuiltScreen';
