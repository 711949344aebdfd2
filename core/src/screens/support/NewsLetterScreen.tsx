export { UnbuiltScreen as NewsLetterScreen } from '@/components/layout/UnbuiltScreen';
