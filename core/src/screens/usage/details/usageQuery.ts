import { Config } from '@/common/config/config';
import { dayjs } from '@/common/dates/dayjs';
import { toQuery } from '@/common/links/url';
import type { UsageFilter } from '../filter/useFilterFields';
import { USAGE_TYPE_ENUM } from './usageRows';

/** Undefined for all kinds. */
export const typeCodeOf = ({ usageType }: UsageFilter) =>
  (USAGE_TYPE_ENUM as Partial<Record<string, string>>)[usageType ?? ''];

/** Whether a filter asks for one kind of usage, or for certain days. */
export const isNarrowed = ({ usageType, fromDate, toDate }: UsageFilter): boolean =>
  Boolean((usageType && usageType.toLowerCase() !== 'all') || (fromDate && toDate));

/** A filter as the gateway takes it. */
export function usageVariables(filter: UsageFilter) {
  const { fromDate, toDate, msisdn = '' } = filter;
  const types = typeCodeOf(filter);
  return {
    msisdn,
    ...(fromDate && { startDate: fromDate.toISOString() }),
    ...(toDate && { endDate: toDate.toISOString() }),
    ...(types && { types }),
  };
}

/** Where the usage that a filter lets through can be downloaded. */
export function downloadAddress(filter: UsageFilter): string {
  const { msisdn, fromDate, toDate } = filter;
  const day = (date?: Date) => date && dayjs(date).format('YYYY-MM-DD');
  const query = { msisdn, startDate: day(fromDate), endDate: day(toDate), types: typeCodeOf(filter) };
  return `${Config.epcUrl}/api/usageHistory?${toQuery(query)}`;
}
