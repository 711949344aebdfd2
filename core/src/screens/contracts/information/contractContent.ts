import { dayjs } from '@/common/dates/dayjs';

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
