export { UnbuiltScreen as BiometricEnrollmentScreen } from '@/components/layout/UnbuiltScreen';
