export { UnbuiltScreen as EsimMigrationDate } from '@/components/layout/UnbuiltScreen';
