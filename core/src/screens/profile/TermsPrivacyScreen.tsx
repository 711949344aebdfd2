export { UnbuiltScreen as TermsPrivacyScreen } from '@/components/layout/UnbuiltScreen';
