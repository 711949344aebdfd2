export { UnbuiltScreen as FmvnoContactInformation } from '@/components/layout/UnbuiltScreen';
