import { EPostpaidAddonType } from '@/common/enums/plans';
import { removeHtmlTags } from '@/common/html/clean';
import { TEST_IDS } from '@/components/testIds';
import type { ExtraBolton } from '@/gateway/graphql/documents/dashboard';
import type { ContractOffer } from '@/screens/orders/dutchContract/contractOrder';
import { addDiscountByPlan, getOfferByCategory } from '@/screens/shop/prices/offerPriceUtils';
import type { ConfiguratorText, InfoTopic } from './contractContent';

export interface AddOnSection {
  /** The first add-on of a category with this in its name is the section's. */
  category: string;
  /** What a running contract calls it. */
  addonType: string;
  topic: InfoTopic;
  title: ConfiguratorText;
  subText: ConfiguratorText;
  rowText: ConfiguratorText;
  rowDescription?: ConfiguratorText;
  testID: string;
  infoTestID: string;
}

export const dataCap: AddOnSection = {
  category: 'Data OOB protection',
  addonType: EPostpaidAddonType.OOB_PROTECTION,
  topic: 'dataProtection',
  title: 'dataProtectionLabel',
  subText: 'dataCapSubText',
  rowText: 'dataProtectionText',
  testID: TEST_IDS.DATA_ADD_ON_ID,
  infoTestID: TEST_IDS.INFO_ICON_DATA_ADD_ON,
};

export const national: AddOnSection = {
  category: 'National',
  addonType: EPostpaidAddonType.UNLIMITED_MINUTES_AND_TEXTS,
  topic: 'callingtexting',
  title: 'callingAndtextingLabel',
  subText: 'callingAndTextingSubText',
  rowText: 'nationalUnlimitedPlanText',
  testID: TEST_IDS.CALL_ADD_ON_ID,
  infoTestID: TEST_IDS.INFO_ICON_CALL_ADD_ON,
};

export const speed: AddOnSection = {
  category: 'Data speed',
  addonType: EPostpaidAddonType.INTERNET_SPEED150_MBPS,
  topic: 'speed',
  title: 'speedLabel',
  subText: 'speedSubText',
  rowText: 'advancedSpeedTitle',
  testID: TEST_IDS.SPEED_ADD_ON_ID,
  infoTestID: TEST_IDS.INFO_ICON_SPEED_ADD_ON,
};

export const international: AddOnSection = {
  category: 'International',
  addonType: EPostpaidAddonType.INTERNATIONAL_MINUTES_AND_TEXTS,
  topic: 'internationalCalling',
  title: 'internationalCallingLabel',
  subText: 'internationalCallingSubText',
  rowText: 'internationalUnlimitedPlanText',
  rowDescription: 'internationalUnlimitedPlanDescription',
  testID: TEST_IDS.ROAMING_ADD_ON_ID,
  infoTestID: TEST_IDS.INFO_ICON_ROAMING_ADD_ON,
};

/** What the 500 MB bundle can't have. */
export const extras = [national, speed, international];

export const addOnOf = <AddOn extends ContractOffer>(addOns: AddOn[], { category }: AddOnSection) =>
  getOfferByCategory(addOns, category)?.[0];

export const isExtra = (addOn: ContractOffer) => extras.some((section) => addOnOf([addOn], section));

/** An add-on that the contract has already. */
export const heldAddOn = ({ offerId, name, cost, addonType }: ExtraBolton): ContractOffer => ({
  offerId,
  name: removeHtmlTags(name),
  cost: Number(cost),
  categories: [dataCap, ...extras]
    .filter((section) => section.addonType === addonType)
    .map(({ category }) => ({ name: category })),
});

/** An add-on at what it costs beside a bundle, in whole cents. */
export function pricedBeside(addOn: ContractOffer, bundle: ContractOffer | undefined): ContractOffer {
  const priced = addDiscountByPlan(addOn, bundle);
  return { ...priced, cost: Math.round(priced.cost) };
}
