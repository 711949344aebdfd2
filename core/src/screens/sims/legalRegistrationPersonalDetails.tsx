export { UnbuiltScreen as legalRegistrationPersonalDetails } from '@/components/layout/UnbuiltScreen';
