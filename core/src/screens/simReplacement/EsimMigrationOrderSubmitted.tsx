export { UnbuiltScreen as EsimMigrationOrderSubmitted } from '@/components/layout/UnbuiltScreen';
