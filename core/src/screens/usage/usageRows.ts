import { Config } from '@/common/config/config';
import { DK } from '@/common/constants/countries';
import { dayjs } from '@/common/dates/dayjs';
import { convertSecondsToDuration } from '@/common/dates/durations';
import { formatAmount } from '@/common/format/prices';
import { toContentUrl } from '@/common/links/url';
import type { Dynamic } from '@/common/types/dynamic';
import type { RecentUse } from '@/gateway/graphql/documents/dashboard';
import type { UsageEntry } from '@/gateway/graphql/documents/engagement';
import type { ItemTileProps } from './ItemTile';

/** How the back end numbers the kinds of usage, by the names that the filter's options have. */
export const USAGE_TYPE_ENUM = { Calls: '1', SMS: '2', Data: '3' } as const;

/** The kinds of usage as the tabs have them, and as the dashboard's record calls them. */
export const usageKinds = ['calls', 'sms', 'data'] as const;
export type UsageKind = (typeof usageKinds)[number];

/** A use of the phone, of the dashboard's data or of a filter. */
export type UsageRow = RecentUse & Partial<Pick<UsageEntry, 'target' | 'seconds' | 'usedData'>>;

/** When something was used: "2 hours ago", "Yesterday at 09:30", or the whole date. */
export function getFormatedDate(
  date: string | undefined,
  showFullDate?: boolean,
  yesterdayLabel?: string,
  dateFormatUsageHistory?: string,
): string {
  const time = dayjs(date);
  if (!date || !time.isValid()) return '';
  if (showFullDate) return time.format(dateFormatUsageHistory || 'DD/MM/YYYY [at] HH:mm');
  if (time.isSame(dayjs().subtract(1, 'day'), 'day')) {
    return `${yesterdayLabel || 'Yesterday at'} ${time.format('HH:mm')}`;
  }
  return time.fromNow();
}

const pictures = { calls: 'callOut', sms: 'sms', data: 'data' } as const;

/** What a record of usage says on its tile. */
export function tileOf(kind: UsageKind, item: UsageRow, aemContent: Dynamic): ItemTileProps {
  const { activityIcons, durationLabel, showFullDate, yesterdayLabel, dateFormatUsageHistory } =
    aemContent ?? {};
  const picture = activityIcons?.[pictures[kind]];
  const shared = {
    item,
    image: (picture && toContentUrl(picture)) || undefined,
    amount: formatAmount(item.cost),
    lastUpdate: getFormatedDate(item.date, showFullDate, yesterdayLabel, dateFormatUsageHistory),
  };
  if (kind === 'data') {
    const volume = String(item.usedData ?? '');
    return { ...shared, mobileNumber: Config.countryCode === DK ? volume.replace('.', ',') : volume };
  }
  const isCall = kind === 'calls';
  return {
    ...shared,
    mobileNumber: item.target ?? '',
    type: isCall ? 'call' : 'sms',
    duration: isCall
      ? `${durationLabel ?? ''} ${convertSecondsToDuration(item.seconds ?? 0)}`.trim()
      : undefined,
  };
}
