export { UnbuiltScreen as EsimMigrationVerifyNumber } from '@/components/layout/UnbuiltScreen';
