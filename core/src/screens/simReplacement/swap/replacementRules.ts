import { SIM_SWAP_MSISDN_VALIDATION_CODE } from '@/common/constants/errorCodes';
import { SIM_CONVERSION } from '@/common/constants/markers';
import { ESimReplacementReasons } from '@/common/enums/sims';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import type { NumberDetails } from '@/gateway/graphql/documents/numbers';
import type { PendingReplacement } from '@/state/apiMinor/simReplacement';
import {
  iconOf,
  type ReplacementCategory,
  type ReplacementNumberOption,
  type ReplacementReasonOption,
  type SimIcons,
} from '../journey/replacementData';
import type { SimSwapBlock } from './swapContent';

const { DEFAULT, ESIM, FMVNO_SIM, FMVNO_eSIM } = ESimReplacementReasons;

type Kind = Pick<NumberDetails, 'isFmvno' | 'isEsim'>;

function categoryOf({ isFmvno, isEsim }: Kind): ReplacementCategory {
  if (!isFmvno) return DEFAULT;
  return isEsim ? FMVNO_eSIM : FMVNO_SIM;
}

export const numberOptions = (
  numbers: NumberDetails[],
  { country, isESimOn, icons }: { country?: string; isESimOn: boolean; icons?: SimIcons },
): ReplacementNumberOption[] =>
  numbers.map((number, id) => ({
    ...number,
    id,
    name: validateCountryCode(number.msisdn, country),
    otherName: number.nickname ?? undefined,
    ...(isESimOn && { replacementReasons: categoryOf(number), icon: iconOf(categoryOf(number), icons) }),
  }));

/** The wanted number while the account has it. An only number needs no choosing. */
export const chosenAmong = <Option extends { msisdn: string }>(
  options: Option[],
  wanted?: string | number,
) => (options.length === 1 ? options[0] : options.find(({ msisdn }) => msisdn === String(wanted)));

/** A number has a category only while numbers of the own network get an eSIM. */
export function reasonsFor(
  block: SimSwapBlock,
  own: ReplacementCategory | undefined,
): ReplacementReasonOption[] {
  const reasons = block.simReplacementReasonsV2?.length
    ? block.simReplacementReasonsV2
    : (block.simReplacementReasons ?? []).map((reason) => ({
        ...reason,
        category: [reason.category || DEFAULT],
      }));
  const forESim: string[] = [ESIM, FMVNO_SIM, FMVNO_eSIM];
  return reasons.filter(({ category = [] }) =>
    own
      ? category.includes(own) || (own === DEFAULT && !category.length)
      : !category.some((one) => forESim.includes(one)),
  );
}

/** Why a number gets no new SIM here, as the name of the text that says so. */
export function obstacleOf(
  number: Pick<NumberDetails, 'msisdn' | 'isEsim'>,
  mayReplaceESim: boolean,
  pending: PendingReplacement[] = [],
) {
  if (number.isEsim && !mayReplaceESim) return 'esimUnsupportedReplacementErrorMessage';
  const isRequested = pending.some(({ msisdn }) => String(msisdn) === number.msisdn);
  return isRequested ? 'simReplacementAlreadyRequestedErrorMessage' : undefined;
}

export const isOutOfUse = (code: unknown) =>
  code === SIM_SWAP_MSISDN_VALIDATION_CODE.EXPIRED_MSISDN ||
  code === SIM_SWAP_MSISDN_VALIDATION_CODE.INACTIVE_MSISDN;

/** From which kind of SIM to which, for analytics. */
export function conversionOf({ isEsim, isFmvno }: Kind) {
  if (isEsim) return SIM_CONVERSION.esim_esim;
  return isFmvno ? SIM_CONVERSION.psim_esim : SIM_CONVERSION.psim_psim;
}
