import { Config } from '@/common/config/config';
import { dayjs } from '@/common/dates/dayjs';
import { isUnder } from '@/common/links/url';

interface Note {
  label?: string;
  /** HTML. */
  text?: string;
}

/** The block of the page "My contract". What it lacks stays empty. */
export interface ContractContent {
  contractInformationLabel?: string;
  title?: { current?: string; renewed?: string };
  download?: { icon?: string; label?: string; closeLabel?: string };
  dateFormat?: string;
  /** What a contract of each length is called. */
  postpaidContracts?: { duration?: number; title?: string }[];
  currentContract?: {
    startDate?: Note;
    endDate?: Note;
    renewable?: Note & { link?: string; appNavigationLink?: string };
    autoRenewable?: Note;
    notRenewable?: Note;
  };
}

/** The days of a contract are the same in every time zone. */
export const formatContractDate = (date: string | null | undefined, { dateFormat }: ContractContent) =>
  date ? dayjs.utc(date).format(dateFormat || undefined) : '';

/** A contract is fetched in the clear only from a back end that itself speaks so, as the sandbox does. */
export const isSafeDocument = (address: string | null | undefined): address is string =>
  !!address && (/^https:\/\//i.test(address) || isUnder(address, new URL(Config.epcUrl ?? '').origin));
