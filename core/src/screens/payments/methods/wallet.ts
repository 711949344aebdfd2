import { countryTable } from '@/common/config/countryTable';
import { NEW_CARD_DESIGN } from '@/common/constants/contentValues';
import { iDEAL_Wero } from '@/common/constants/fallbackTexts';
import { PaymentType } from '@/common/enums/payments';
import type { SavedPaymentMethod, SavedPaymentMethods } from '@/common/types/paymentMethods';
import type { MethodsContent } from './methodsContent';

const { CREDIT, PAYPAL, SOFORT, KLARNA_PAYNOW, SEPA, IDEAL } = PaymentType;

/** An account may come without a brand, and then goes by its type. */
export const brandOf = ({ brand, type }: SavedPaymentMethod) => brand || type || '';

export const isBankAccount = (brand?: string | null) => brand === SEPA || brand === IDEAL;

export type AddableType = typeof CREDIT | typeof PAYPAL | typeof SOFORT | typeof KLARNA_PAYNOW;

interface CountryRules {
  /** What can be added, in the order of the buttons. */
  addable: AddableType[];
  /** Bills are collected from a bank account, which can be changed but not removed. */
  collectsByDebit?: boolean;
  hidesHowItWorks?: boolean;
}

const rulesOf = countryTable<CountryRules, CountryRules>(
  {
    GB: { addable: [CREDIT, PAYPAL], hidesHowItWorks: true },
    FR: { addable: [CREDIT, PAYPAL] },
    DK: { addable: [CREDIT, PAYPAL] },
    NL: { addable: [PAYPAL, CREDIT], collectsByDebit: true },
    DE: { addable: [PAYPAL, CREDIT, SOFORT, KLARNA_PAYNOW], collectsByDebit: true },
  },
  { addable: [PAYPAL] },
);

export interface WalletFacts {
  /** Nothing while the list has never come. */
  reply: SavedPaymentMethods | null | undefined;
  content: MethodsContent;
  isPrepaidUser: boolean;
  country: string | undefined;
}

/** A customer's saved methods, and what they may do with them. */
export function walletOf({ reply, content, isPrepaidUser, country }: WalletFacts) {
  const { addable, collectsByDebit, hidesHowItWorks } = rulesOf(country);
  const defaultMethod = reply?.defaultPaymentMethod ?? undefined;
  const saved = (reply?.savedPaymentMethods ?? []).filter(({ id }) => id !== defaultMethod?.id);
  const otherMethods = saved.filter(({ type }) => type !== PAYPAL);

  const isPostpaidWithDefault = Boolean(defaultMethod) && !isPrepaidUser;
  const isChangePending = Boolean(reply?.user?.changeBankAccountPending);
  const isUpdateAllowed = Boolean(reply?.user?.isPaymentMethodUpdateAllowed);
  const hasBankMethodSaved = otherMethods.some(({ brand }) => isBankAccount(brand));
  const isIdealChangeMode =
    isPostpaidWithDefault &&
    isBankAccount(defaultMethod?.brand) &&
    Boolean(content.changePostpaidPaymentMethodEnabled?.includes(IDEAL));
  const mayManage = isPrepaidUser && !isChangePending;
  // It may pay for another number's contract.
  const mayRemoveDefault = defaultMethod?.actions?.deletable !== false;
  const mayChangeAccount = isPostpaidWithDefault && isUpdateAllowed && !isChangePending;
  const hidden: unknown[] = [content.hideKlarnaPay && SOFORT, content.hideKlarnaPayNow && KLARNA_PAYNOW];
  const accountTypes = isIdealChangeMode ? [IDEAL] : (reply?.paymentMethods ?? []).map(({ type }) => type);

  return {
    defaultMethod,
    otherMethods,
    payPalMethods: saved.filter(({ type }) => type === PAYPAL),
    isPrepaidUser,
    isPostpaidWithDefault,
    isIdealChangeMode,
    isChangePending,
    isNewCardDesign: content.appVersion?.toLowerCase() === NEW_CARD_DESIGN,

    lacksPreferred:
      Boolean(reply) && !defaultMethod && isPrepaidUser && !(collectsByDebit && hasBankMethodSaved),
    /** Only prepaid customers add methods here, so for others an empty page needs a word. */
    isEmpty: Boolean(reply) && !defaultMethod && saved.length === 0 && !isPrepaidUser,
    showsHowItWorks: !hidesHowItWorks,
    defaultHasMenu: !collectsByDebit || (mayManage && mayRemoveDefault),
    hasMenu: ({ brand }: SavedPaymentMethod) =>
      !isChangePending && (brand === 'mc' || isPostpaidWithDefault || !hasBankMethodSaved),
    addableTypes: !reply || mayManage ? addable.filter((type) => !hidden.includes(type)) : [],
    /** What the bills can be moved to; nothing where they can't. */
    accountTypes: mayChangeAccount ? accountTypes : undefined,
    existingIbans: [defaultMethod, ...otherMethods].flatMap((method) => method?.iban || []),
  };
}

export type Wallet = ReturnType<typeof walletOf>;

/** What a row says of its method. */
export function rowTextsOf(method: SavedPaymentMethod, { isNewCardDesign, defaultMethod }: Wallet) {
  const { expiryMonth, expiryYear } = method;
  const digits = method.lastFour || method.number;
  const name = method.ownerName || method.holderName || (method === defaultMethod && method.shopperEmail);
  return {
    cardType: brandOf(method),
    cardNumberText: digits ? (isNewCardDesign ? '**** **** **** ' : '********') + digits : method.iban || '',
    expiryText: expiryMonth && expiryYear ? `${expiryMonth}/${expiryYear}` : '',
    nameText: (name || '').toUpperCase(),
  };
}

/** What the account behind the bills is called. */
export function accountLabelOf(type: string | null | undefined, content: MethodsContent) {
  if (type === PAYPAL) return content.payWithPaypalLabel || 'PayPal';
  return type === SEPA ? content.sepaCardLabel || 'SEPA' : content.idealCardLabel || iDEAL_Wero;
}
