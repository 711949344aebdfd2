import { Config } from '@/common/config/config';
import { returnUrl } from '@/common/constants/payments';
import { getLocaleLanguage } from '@/common/locales/language';
import { isIOS } from '@/common/screen/platform';
import { device } from '@/platform/device/device';

/* The pieces that payment requests are put together from, with or without the payment provider's forms. */

export interface PaymentAmount {
  /** In minor units. */
  value: number;
  currency: string;
}

/** 9.99 → 999. The detour over a text keeps 1.005 from being read as 1.00499…. */
export const toMinorUnits = (amount: number | string | null | undefined): number =>
  Math.round(Number(((Number(amount) || 0) * 100).toFixed(6)));

/** An amount in major units of the country's currency, as the back end wants it. */
export const toPaymentAmount = (amount: number | string | null | undefined): PaymentAmount => ({
  value: toMinorUnits(amount),
  currency: Config.countryCurrency ?? '',
});

export const paymentChannel = () => (isIOS() ? 'iOS' : 'Android');

/** What every payment says about the app. */
export const commonPaymentFields = () => ({
  reference: 'appteam',
  channel: paymentChannel(),
  countryCode: Config.countryCode,
  shopperLocale: getLocaleLanguage(),
  locale: getLocaleLanguage(),
});

/** Who pays, on which phone, and the way back to it. A payment from call credit goes without. */
export const shopperFields = (emailId: string | null | undefined) => ({
  shopperReference: emailId ?? '',
  shopperEmail: emailId ?? '',
  deviceName: device.name,
  deviceBrand: device.brand,
  returnUrl: returnUrl as string,
  additionalData: { allow3DS2: false, executeThreeD: true },
});

/** For payments that no form of the provider has prepared: a stored card, a free order. */
export const issuerFields = { redirectFromIssuerMethod: 'GET', acceptHeader: '*/*' } as const;

interface Buyer {
  userDetails?: object | null;
  addresses?: object[] | null;
  portIn?: object | null;
}

/** The beginning of `additional_body_data`, whose fields are JSON texts. The buyer's password is never in them. */
export const buyerData = ({ userDetails, addresses, portIn }: Buyer) => ({
  personalDetails: JSON.stringify({ ...userDetails, password: undefined }),
  addresses: JSON.stringify(addresses ?? []),
  portIn: JSON.stringify(portIn ?? {}),
  userType: 'Registered',
});
