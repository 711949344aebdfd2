export { UnbuiltScreen as EsimMigrationLandingPage } from '@/components/layout/UnbuiltScreen';
