export { UnbuiltScreen as DeleteYourAccount } from '@/components/layout/UnbuiltScreen';
