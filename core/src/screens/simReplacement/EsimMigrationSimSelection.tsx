export { UnbuiltScreen as EsimMigrationSimSelection } from '@/components/layout/UnbuiltScreen';
