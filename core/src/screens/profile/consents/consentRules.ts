import { dayjs } from '@/common/dates/dayjs';
import type { MarketingConsent, MarketingPrefrencesInput } from '@/gateway/graphql/documents/profile';

/** What was never set is absent, and stays out of what is saved. */
export type Consents = Partial<MarketingConsent>;

const channelsOf = ({ email, sms, phone }: Consents) => [email, sms, phone];

/** The German general consent: given by any channel, or by null in all three. */
export const marketingPromotionEnabled = (consents: Consents): boolean =>
  channelsOf(consents).includes(true) || channelsOf(consents).every((channel) => channel === null);

/** What ticking or unticking the German general consent makes of the three channels. */
export function generalConsent(isTicked: boolean): Consents {
  const value = isTicked ? null : false;
  return { email: value, sms: value, phone: value };
}

export const hasAnyConsentCheckedTrueForDE = (consents: Consents): boolean =>
  [
    ...channelsOf(consents),
    consents.marketingProfileUsage,
    consents.contactViaAfflicateMail,
    consents.contactViaAfflicateSms,
  ].includes(true);

/** An absent date is today, an empty one is none at all. */
const dayOf = (date: string | null | undefined) => dayjs(date ?? undefined);

/**
 * Whether a German customer first hears what consenting is good for: one who allows nothing, and whose number is
 * older than the day that the content names.
 */
export const missesBenefits = (
  consents: Consents,
  contentDate: string | undefined,
  activationDate: string | null | undefined,
): boolean =>
  !marketingPromotionEnabled(consents) &&
  !hasAnyConsentCheckedTrueForDE(consents) &&
  dayOf(contentDate).isAfter(dayOf(activationDate), 'day');

export const toPreferences = (consents: Consents): MarketingPrefrencesInput => ({
  contactViaEmail: consents.email,
  contactViaSms: consents.sms,
  contactViaPhone: consents.phone,
  marketingProfileUsage: consents.marketingProfileUsage,
  contactViaAfflicateMail: consents.contactViaAfflicateMail,
  contactViaAfflicateSms: consents.contactViaAfflicateSms,
});
