import { Config } from '@/common/config/config';
import { FR, GB } from '@/common/constants/countries';
import { NO_NUMBER } from '@/common/constants/markers';
import { dayjs } from '@/common/dates/dayjs';
import { formatPhoneNumberByCountry } from '@/common/format/phoneNumbers';
import { validateCountryCode } from '@/common/validate/phoneNumbers';

/** Which orders are meant. */
export interface OrderQuery {
  /** As the account stores it. None for all numbers. */
  msisdn?: string;
  /* Days as "2025-03-05". */
  startDate?: string;
  endDate?: string;
}

export interface HistoryNumberOption {
  name: string;
  /** As the account stores it. None for all numbers. */
  msisdn?: string;
  nickname?: string | null;
}

interface Account {
  /** The app's selected number. */
  phone?: string;
  msisdns?: string[];
  details?: { msisdn: string; nickname?: string | null }[] | null;
}

const mayHoldSeveral = () => Config.msisdnCount > 1;
const national = (msisdn: string) => validateCountryCode(msisdn, Config.countryCode);

/** Whose orders show first. Somebody without a number has ordered, too: their SIM. */
export function firstNumber(phone: string | undefined, selectedMsisdn: string | undefined) {
  const msisdn = mayHoldSeveral() ? selectedMsisdn : phone;
  return msisdn && msisdn !== NO_NUMBER ? msisdn : undefined;
}

export function numberOptions(
  { phone, msisdns, details }: Account,
  allLabel: string,
  hasSeveralContracts: boolean,
): HistoryNumberOption[] {
  const all = { name: allLabel };
  if (!mayHoldSeveral()) {
    const msisdn = firstNumber(phone, undefined);
    return [msisdn ? { name: national(msisdn), msisdn } : all];
  }
  const country = Config.countryCode;
  const isNational = hasSeveralContracts || country === GB || country === FR;
  const own = (msisdns ?? []).map((msisdn) => ({
    name: isNational ? national(msisdn) : (formatPhoneNumberByCountry(msisdn, country) ?? ''),
    msisdn,
    nickname: details?.find((number) => number.msisdn === msisdn)?.nickname,
  }));
  return [all, ...own];
}

export const hasPeriod = ({ startDate, endDate }: OrderQuery) =>
  Boolean(startDate && endDate && startDate <= endDate);

const MOMENT_FORMAT = 'MM/DD/YYYY HH:mm:ss';

/** A query as the gateway takes it. It knows French orders by the national form of their number. */
export const toVariables = ({ msisdn, startDate, endDate }: OrderQuery) => ({
  ...(msisdn && { msisdn: Config.countryCode === FR ? national(msisdn) : msisdn }),
  ...(startDate && { startDate: dayjs(startDate).startOf('day').format(MOMENT_FORMAT) }),
  ...(endDate && { endDate: dayjs(endDate).endOf('day').format(MOMENT_FORMAT) }),
});
