export { UnbuiltScreen as FreeSimEmailVerification } from '@/components/layout/UnbuiltScreen';
