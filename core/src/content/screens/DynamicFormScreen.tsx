export { UnbuiltScreen as DynamicFormScreen } from '@/components/layout/UnbuiltScreen';
