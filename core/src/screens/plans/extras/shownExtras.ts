import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { dayjs } from '@/common/dates/dayjs';
import { EExtraBoltonsStatusId, EPostpaidAddonType, RewardType } from '@/common/enums/plans';
import { removeHtmlTags } from '@/common/html/clean';
import { getDiscountByCalculationType } from '@/common/purchase/discounts';
import type { Dynamic } from '@/common/types/dynamic';
import type { ContractDiscount, ExtraBolton } from '@/gateway/graphql/documents/dashboard';

const { ACTIVE, PENDING_END, PENDING_ACTIVATION, ACTIVATION_FAILED } = EExtraBoltonsStatusId;
const { INTERNATIONAL_MINUTES_AND_TEXTS, UNLIMITED_MINUTES_AND_TEXTS, INTERNET_SPEED150_MBPS } =
  EPostpaidAddonType;

/** The extra that stops data use when the plan's data are spent. */
const DATA_CAP_ID = '319937';

/** An extra as its row shows it. */
export interface ShownExtra extends ExtraBolton {
  /** In hundredths, where the contract's discount makes it cheaper. */
  newCost?: number;
  /** The last change failed. */
  error?: boolean;
  dataTestId: string;
}

const isIn = (states: number[]) => (extra: Pick<ShownExtra, 'statusId'>) =>
  states.includes(extra.statusId ?? Number.NaN);
export const isRunning = isIn([ACTIVE, PENDING_END]);
/** It was ordered and doesn't run: only the customer service can help. */
export const isStuck = isIn([PENDING_ACTIVATION, ACTIVATION_FAILED]);

/** Names of the content, or of the app's texts. */
const nameFields: Partial<
  Record<string, 'internationalCallingAndTextingLabel' | 'unlimitedCallingAndTextingLabel' | 'speedLabel'>
> = {
  [INTERNATIONAL_MINUTES_AND_TEXTS]: 'internationalCallingAndTextingLabel',
  [UNLIMITED_MINUTES_AND_TEXTS]: 'unlimitedCallingAndTextingLabel',
  [INTERNET_SPEED150_MBPS]: 'speedLabel',
};

const testName = (kind: string, { name }: ExtraBolton) =>
  `${kind}_${removeHtmlTags(name).toLowerCase().replace(' ', '-')}`;

function discountedCost(cost: number, discount: ContractDiscount | null | undefined): number {
  if (!discount?.isDiscountExist || discount.rewardType === RewardType.PPPlanDiscount) return 0;
  return getDiscountByCalculationType(cost, discount.amount, discount.calculationType);
}

interface Surroundings {
  /** Texts of the list. */
  texts: Dynamic;
  discount?: ContractDiscount | null;
  /** The customer changes to a plan that has no extras. */
  losesExtras: boolean;
  /** A text of the app by its key. */
  t(key: 'internationalCallingAndTextingLabel' | 'unlimitedCallingAndTextingLabel' | 'speedLabel'): string;
}

/** The extras that a list shows, with the names and prices that it gives them. */
export function shownExtras(extras: ExtraBolton[], about: Surroundings): ShownExtra[] {
  const { texts, discount, losesExtras, t } = about;
  const named = extras.map((extra) => ({ ...extra, dataTestId: testName('plan-extras', extra) }));
  if (Config.countryCode !== NL) return named.filter(isRunning);
  return named
    .filter(({ offerId }) => offerId !== DATA_CAP_ID)
    .map((extra) => {
      const field = nameFields[extra.addonType ?? ''];
      return {
        ...extra,
        name: field ? texts?.[field] || t(field) : '',
        newCost: discountedCost(extra.cost, discount),
        ...(losesExtras &&
          extra.statusId === ACTIVE && {
            statusId: PENDING_END,
            endDate: dayjs().add(1, 'month').startOf('month').toISOString(),
          }),
      };
    });
}

/** The data cap alone, where the number has one. */
export function shownDataCap(
  boltons: ExtraBolton[],
  { texts, discount, isPromoActive }: Pick<Surroundings, 'texts' | 'discount'> & { isPromoActive: boolean },
): ShownExtra[] {
  const cap = boltons.find(({ offerId }) => offerId === DATA_CAP_ID);
  const shown = cap ? [cap] : boltons;
  return shown.map((extra) => ({
    ...extra,
    dataTestId: testName('data-cap', extra),
    ...(cap && {
      name: texts?.dataProtectionText || "Stop my data usage when I'm out of data",
      newCost: isPromoActive ? 0 : discountedCost(extra.cost, discount),
    }),
  }));
}
