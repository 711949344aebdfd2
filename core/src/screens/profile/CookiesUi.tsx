export { UnbuiltScreen as CookiesUi } from '@/components/layout/UnbuiltScreen';
