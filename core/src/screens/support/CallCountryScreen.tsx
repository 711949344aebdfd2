export { UnbuiltScreen as CallCountryScreen } from '@/components/layout/UnbuiltScreen';
