export { UnbuiltScreen as EsimMigrationCompatibility } from '@/components/layout/UnbuiltScreen';
