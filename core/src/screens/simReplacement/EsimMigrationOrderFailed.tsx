export { UnbuiltScreen as EsimMigrationOrderFailed } from '@/components/layout/UnbuiltScreen';
