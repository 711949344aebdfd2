export { UnbuiltScreen as NotificationInboxScreen } from '@/components/layout/UnbuiltScreen';
