import { checkIdToIngnore, checkText } from '@/common/constants/contentMarkers';
import { GET_PLAN_DATA } from '@/common/constants/contentTypes';
import { lettersOf } from '@/common/content/offers';
import { PlanType } from '@/common/enums/plans';
import type { ProductOffer } from '@/gateway/graphql/documents/offers';
import type { CartPlan } from '@/state/cart/cartPlans';

interface Block {
  ':type'?: string;
  id?: string;
  /** The page that a pop-up shows. */
  localizedFragmentVariationPath?: string;
}

export interface TextBlock extends Block {
  text?: string;
  textalignment?: string;
  backgroundColorHexCode?: string;
}

/** One row of the page. */
export interface OfferBlock extends Block {
  offerId?: string;
  title?: string;
  description?: string;
  buttonLabel?: string;
  /** Marks a contract, whose prices the content gives in major units. */
  badgeText?: string;
  cost?: string;
  oldCost?: string;
  /* For a customer who may not have the offer. */
  eligibilityPopupHeader?: string;
  noPlanErrorMessage?: string;
  popUpButtonLabel?: string;
}

export interface ButtonBlock extends Block {
  text?: string;
  link?: string;
  buttonBackgroundColor?: string;
  backgroundColorHexCode?: string;
  buttonBorderColor?: string;
}

/** An entry of a top-up page or of one of its pop-ups: its type says which fields it has. */
export type TopUpBlock = TextBlock & OfferBlock & ButtonBlock;

/** An offer of the gateway, with what its row says of it. */
export type JoinedOffer = ProductOffer &
  Pick<OfferBlock, 'title' | 'buttonLabel' | 'localizedFragmentVariationPath'>;

/** The offers that have a row, the cheapest first. */
export function joinOffers(offers: ProductOffer[], blocks: TopUpBlock[]): JoinedOffer[] {
  return [...offers]
    .sort((one, other) => one.cost - other.cost)
    .flatMap((offer) => {
      const row = blocks.find((block) => block[':type'] === GET_PLAN_DATA && block.offerId === offer.offerId);
      if (!row) return [];
      const { title, buttonLabel, localizedFragmentVariationPath } = row;
      return { ...offer, title, buttonLabel, localizedFragmentVariationPath };
    });
}

export const getDataWithId = (offers: JoinedOffer[], id: string | undefined) =>
  offers.find(({ offerId }) => offerId === id);

/** The kind of top-up, which the letters of its id tell. The checkout has a card for each. */
export function displayTypeOf(offerId: string | undefined): string {
  const letters = lettersOf(offerId);
  if (letters.includes('payg')) return PlanType.NL_FreeSim_TopUp;
  return letters.includes('tuvoraone') ? PlanType.NL_TopUp_tuvoraone : PlanType.NL_BUNDLE;
}

/** The gateway's add-ons come without a type. */
export const typeOf = ({ type }: ProductOffer) => type || 'BOLTON';

export function toCartLine(offer: ProductOffer, displayType: string, mayHaveBoltOns: boolean): CartPlan {
  const { offerId, name, cost, categories } = offer;
  const isBoltOn =
    mayHaveBoltOns && categories?.some((one) => lettersOf(one.name).includes(PlanType.BOLT_ON));
  const type = isBoltOn ? PlanType.BOLT_ON : typeOf(offer);
  return {
    id: offerId,
    sku: offerId,
    planName: name,
    type,
    offerType: type,
    price: cost,
    cost,
    // In major units, as the cart has it.
    amount: String(Number(cost) / 100),
    displayType,
  };
}

/** The address of the page behind a block's pop-up. */
export const fragmentAddressOf = ({ localizedFragmentVariationPath: path }: Block) =>
  path?.replace('/jcr:content', '.html');

/** The page is the website's too; some of its texts are for the website alone. */
export const showsText = ({ id = '', text = '', textalignment }: TextBlock) =>
  Boolean(textalignment) &&
  !checkIdToIngnore.includes(id) &&
  !checkText.some((words) => text.includes(words));

/** Buttons that jump within the page are for the website alone, too. */
export const showsButton = ({ link }: ButtonBlock) => link !== '' && !/#\d*\.html$/.test(link ?? '');
