import { ESimReplacementReasons } from '@/common/enums/sims';
import type { NumberDetails } from '@/gateway/graphql/documents/numbers';

/* What the pages of a replacement hand on to each other. */

export type ReplacementCategory = Exclude<keyof typeof ESimReplacementReasons, 'ESIM'>;

export interface ReplacementNumberOption extends NumberDetails {
  id: number;
  /** The number as it is dialled at home. */
  name: string;
  otherName?: string;
  /** Only while numbers of the own network get an eSIM. */
  replacementReasons?: ReplacementCategory;
  icon?: string;
}

export interface ReplacementReasonOption {
  name?: string;
  value?: string;
  /** The categories of numbers that it is offered for. */
  category?: string[];
}

export interface OrderReplacementData {
  msisdn: ReplacementNumberOption;
  reason: ReplacementReasonOption;
  eSimEnabledForFmvnoESimReplacement: boolean;
}

export interface SimIcons {
  sim?: { icon?: string };
  esim?: { icon?: string };
}

export const iconOf = (category: ReplacementCategory, icons?: SimIcons) =>
  (category === ESimReplacementReasons.FMVNO_eSIM ? icons?.esim : icons?.sim)?.icon;

/** Whether the new SIM of a number is an eSIM, for which nothing is delivered. */
export const getsESim = (number?: Pick<ReplacementNumberOption, 'replacementReasons'>) =>
  number?.replacementReasons === ESimReplacementReasons.FMVNO_SIM ||
  number?.replacementReasons === ESimReplacementReasons.FMVNO_eSIM;

export const isESimOrder = (order?: OrderReplacementData) =>
  Boolean(order?.eSimEnabledForFmvnoESimReplacement) && getsESim(order?.msisdn);
