import { Config } from '@/common/config/config';
import { DE, FR, GB, NL } from '@/common/constants/countries';
import * as results from '@/common/constants/orderResults';
import { VariantTypes } from '@/common/enums/content';
import { PaymentError } from '@/common/enums/payments';
import { escapeHtml } from '@/common/html/build';
import { cleanEmptyParagraphs } from '@/common/html/clean';
import { i18n } from '@/common/locales/i18n';
import type { TextKey } from '@/common/locales/texts/en';
import { pagePath } from '@/content/addressRules';
import { getDynamicValues } from '@/content/contentTexts';
import { urlConstants } from '@/gateway/urls';
import { ScreenMap } from '@/navigation/routes';
import type { PaymentConfirmationParams } from '../confirmationParams';
import type { DesignBlock, ResultFacts, SidePage } from './resultContent';

/** What the header and the primary card say. */
export interface ResultTexts {
  header: string;
  title?: string;
  description?: string;
  html?: string;
  button?: string;
}

export type Way = 'home' | 'previous' | 'cardLink' | 'repaymentLink';

export interface ResultCase {
  /** Where `successCtaLink` names its page. */
  linkedPage?: 'everywhere' | 'outsideNL';
  /** Its texts stand there, so it waits for that page too. */
  sidePage?: SidePage;
  texts(facts: ResultFacts): ResultTexts;
  /** The page whose block chooses the design, or the one design that it always has. */
  design: 'page' | 'failed' | 'primary' | 'portIn';
  icon: 'confetti' | 'tick' | 'warning' | 'ofCard';
  /** Where the card's button leads, and the header's arrow where that has no way of its own. */
  leadsTo: Way;
  arrowLeadsTo?: Way;
  hasSteps: boolean;
  /** The page's other blocks show below the card. */
  hasBlocks: boolean;
  invitesFriends: boolean;
}

/** Heads what went through while its page can't be had. */
export const SUBMITTED = 'Order Submitted';

const isIn = (country: string) => Config.countryCode === country;

/** British orders may not be paid with cards of some countries. */
export const isForeignCard = ({ orderId, refused }: PaymentConfirmationParams) =>
  orderId === results.PAYMENT_UNSUCCESSFUL && Boolean(refused) && isIn(GB);

const frameOf = ({ page }: ResultFacts) => ({
  header: page.title || SUBMITTED,
  button: page.message.dashboardButtonLabel,
});

function orderTexts(facts: ResultFacts): ResultTexts {
  const { orderIdTitle, orderIdSubtitle, eSimConfigs } = facts.page.message;
  const { orderId } = facts.params;
  const texts = {
    ...frameOf(facts),
    title: orderId && `${orderIdTitle || SUBMITTED} ${orderId}`,
    description: orderId && orderIdSubtitle,
    html: facts.isSimReplacement ? eSimConfigs?.eSimReplacementDesc : undefined,
  };
  if (!isIn(FR))
    return facts.isSimReplacement ? { ...texts, description: eSimConfigs?.eSimJourneyTitle } : texts;
  if (orderId) return texts;
  const { errorAlreadyActivatedMessage, errorAlreadyActivatedBody } = facts.legal.message;
  return { ...texts, title: errorAlreadyActivatedMessage, description: errorAlreadyActivatedBody };
}

function failureTexts(facts: ResultFacts): ResultTexts {
  const { params, failed, messages } = facts;
  const texts = {
    ...frameOf(facts),
    header: failed.title || 'Order Unsuccessful',
    title: failed.message.errorMessage || 'Order Failed',
    description: failed.message.errorBody || 'Your payment was unsuccessful',
  };
  if (isForeignCard(params)) {
    return {
      ...texts,
      title: messages?.paymentFailHeader || 'Payment Failed',
      description: messages?.INCardError || 'Please retry using UK issued credit/debit card.',
    };
  }
  if (isIn(DE) && params.error === PaymentError.credit_check_error) {
    const description = messages?.postpaidCreditCheckFail || 'The credit check for your IBAN failed.';
    return { ...texts, description };
  }
  return texts;
}

/** What stands for "{0}", "{1}" and "{2}" in the text of a plan change. */
const planChangeValues = ({ phone, currentPlan, params }: ResultFacts, oldPlan?: string) => [
  phone,
  oldPlan || currentPlan || '',
  params.newPostpaidPlanName ?? '',
];

function cardTexts(facts: ResultFacts): ResultTexts {
  const { params, page } = facts;
  const { title, description, buttons } = page.card;
  const values = planChangeValues(facts, params.prevOfferDetailsAEM?.planName);
  return {
    ...frameOf(facts),
    button: buttons?.loggedIn?.label || page.message.dashboardButtonLabel,
    ...(params.successCtaLink
      ? { title, html: cleanEmptyParagraphs(getDynamicValues(description, values.map(escapeHtml))) }
      : {
          title: page.message.orderIdTitle || SUBMITTED,
          description: getDynamicValues(description, values),
        }),
  };
}

const legalTexts = (facts: ResultFacts, ownHeader: string, ownTitle: TextKey): ResultTexts => ({
  ...frameOf(facts),
  header: facts.legal.title || ownHeader,
  title: facts.legal.message.errorLegalRegistrationMessage || i18n.t(ownTitle),
  description: facts.legal.message.errorLegalRegistrationBody,
});

const order: ResultCase = {
  texts: orderTexts,
  design: 'page',
  icon: 'confetti',
  leadsTo: 'home',
  hasSteps: true,
  hasBlocks: true,
  invitesFriends: true,
};

/** It went well, and nothing was ordered: the secondary design would draw it as a failure. */
const settled: ResultCase = { ...order, design: 'primary', icon: 'tick', invitesFriends: false };
const refusal: ResultCase = { ...order, design: 'failed', icon: 'warning', invitesFriends: false };

/** Only the linked page knows whether it went well. */
const toldByLink: ResultCase = {
  ...order,
  linkedPage: 'everywhere',
  texts: cardTexts,
  icon: 'ofCard',
  leadsTo: 'cardLink',
  hasBlocks: false,
};

/** The results that an `orderId` names in place of a number. */
const namedCases: Record<string, ResultCase> = {
  [results.PAYMENT_UNSUCCESSFUL]: { ...refusal, sidePage: 'failed', texts: failureTexts },
  [results.INCOMPLETE_USER_DETAILS]: {
    ...refusal,
    sidePage: 'missingDetails',
    hasSteps: false,
    texts: (facts) => ({
      ...frameOf(facts),
      header: facts.missingDetails.title ?? '',
      title: facts.missingDetails.message.title || 'Please contact support to fill your personal data',
    }),
  },
  [results.POSTPAID_AGE_VALIDATION]: {
    ...refusal,
    sidePage: 'age',
    hasSteps: false,
    hasBlocks: false,
    texts: ({ age }) => ({
      header: age.title ?? '',
      title: age.message.errorLegalRegistrationMessage,
      button: age.message.dashboardButtonLabel,
    }),
  },
  [results.CHANGEPLANPOSTPAID]: {
    ...settled,
    linkedPage: 'outsideNL',
    hasBlocks: false,
    texts(facts) {
      const texts = cardTexts(facts);
      return { ...texts, title: texts.title || SUBMITTED };
    },
  },
  [results.CHANGEPLANPOSTPAIDNL]: {
    ...settled,
    sidePage: 'dutchPlanChange',
    hasSteps: false,
    texts(facts) {
      const { legalRegistrationSucess, planChangeSubtitle } = facts.dutchPlanChange.message;
      const values = planChangeValues(facts, facts.params.oldPostpaidPlanName);
      return {
        ...frameOf(facts),
        title: legalRegistrationSucess || 'Success!',
        description: getDynamicValues(planChangeSubtitle, values),
      };
    },
  },
  [results.CHANGEPAYMENTMETHOD]: { ...toldByLink, invitesFriends: false },
  [results.FREEBOLTON]: toldByLink,
  [results.RENEWABLE_BOLTON]: { ...order, texts: (facts) => ({ ...orderTexts(facts), title: undefined }) },
  [results.BLOCKSIM]: {
    ...order,
    linkedPage: 'everywhere',
    icon: 'tick',
    leadsTo: 'previous',
    texts: (facts) => ({
      ...frameOf(facts),
      ...(facts.params.successCtaLink && { header: facts.page.title ?? '' }),
      title: facts.page.message.orderIdTitle || i18n.t('simIsBlocked'),
      description: facts.page.message.orderIdSubtitle,
    }),
  },
  [results.LEGALSUCCESSMESSAGE]: {
    ...order,
    sidePage: 'legal',
    design: 'primary',
    texts: (facts) => legalTexts(facts, 'Success legal registration', 'simIsRegistered'),
  },
  [results.LEGALFAILEDMESSAGE]: {
    ...refusal,
    sidePage: 'legal',
    design: 'primary',
    // The form lies beneath, with what has to be corrected.
    arrowLeadsTo: 'previous',
    texts: (facts) => legalTexts(facts, '', 'simNotRegistered'),
  },
  [ScreenMap.PortInVerifyPacScreen]: { ...order, linkedPage: 'everywhere', design: 'portIn', texts: frameOf },
};

const repayment: ResultCase = {
  ...settled,
  texts(facts) {
    if (isIn(FR)) return orderTexts(facts);
    const { orderIdTitle, title, orderIdSubtitle, planChangeSubtitle } = facts.repayment.message;
    return {
      ...frameOf(facts),
      title: orderIdTitle || title || orderTexts(facts).title,
      description: orderIdSubtitle || planChangeSubtitle,
    };
  },
};

const germanRepayment: ResultCase = {
  ...settled,
  leadsTo: 'repaymentLink',
  hasBlocks: false,
  texts: (facts) => ({
    ...frameOf(facts),
    title: facts.page.message.errorLegalRegistrationMessage || orderTexts(facts).title,
    description: facts.page.message.errorLegalRegistrationBody,
  }),
};

export const isOrderNumber = (orderId: string | undefined) =>
  Boolean(orderId) && !Object.hasOwn(namedCases, orderId ?? '');

export function caseOf({ orderId, isDunning, isDEPostpaidDunning }: PaymentConfirmationParams): ResultCase {
  const named = orderId && !isOrderNumber(orderId) ? namedCases[orderId] : undefined;
  if (named) return isDunning ? { ...named, design: 'primary' } : named;
  if (isDunning) return isDEPostpaidDunning ? germanRepayment : repayment;
  return !orderId && isIn(FR) ? { ...order, sidePage: 'legal' } : order;
}

/** The path of a result's own page. */
export function pageOf(params: PaymentConfirmationParams): string {
  const { successCtaLink, screenName, isDEPostpaidDunning, queuePlanFlow } = params;
  const { linkedPage } = caseOf(params);
  // Of the Dutch results, only that of a new contract has the general pages.
  const isDutch = isIn(NL) && screenName !== ScreenMap.ConfirmOrderScreenNL;
  const isLinked = linkedPage === 'everywhere' || (linkedPage === 'outsideNL' && !isDutch);
  if (successCtaLink && isLinked) return pagePath(successCtaLink);
  if (isDutch) return urlConstants.FETCH_ORDER_CONFIRMATION_CONTENT_URL_NL;
  if (isDEPostpaidDunning) return urlConstants.FETCH_DE_DUNNING_PAYMENT_CONTENT;
  if (queuePlanFlow) return urlConstants.FETCH_QUEUED_ORDER_SUBMITTED_URL;
  return urlConstants.FETCH_ORDER_CONFIRMATION_CONTENT_URL;
}

/** The block with the texts and colours of the secondary design. */
export const designBlockOf = ({ design }: ResultCase, facts: ResultFacts): DesignBlock =>
  (design === 'failed' ? facts.failed : facts.page).message;

export type CardKind = 'primary' | 'secondary' | 'portIn' | 'email';

/** Which card tells the result. */
export function cardKindOf(result: ResultCase, facts: ResultFacts): CardKind {
  const { isLegalRegistration, error, bankDeclinedPayment } = facts.params;
  if (isLegalRegistration && isIn(FR)) return 'primary';
  if (error === PaymentError.email_regex_error) return facts.messages ? 'email' : 'primary';
  // It alone has a place for the country's advice.
  if (bankDeclinedPayment && facts.messages?.paymentFail?.bankDecline) return 'secondary';
  if (result.design === 'primary' || result.design === 'portIn') return result.design;
  return designBlockOf(result, facts).variant === VariantTypes.Secordary ? 'secondary' : 'primary';
}
