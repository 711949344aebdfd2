import { Config } from '@/common/config/config';
import { getSupportCardCountryArray } from '@/common/config/countrySettings';
import { GB } from '@/common/constants/countries';
import { returnUrl } from '@/common/constants/payments';
import { AdyenAddressFormType } from '@/common/enums/payments';
import { getDeviceLanguageWithCountryCode } from '@/common/locales/language';
import { toMinorUnits } from '@/common/purchase/paymentRequest';
import { getConfigJs } from '@/common/store/configJs';
import { buildValues } from '@/platform/buildValues';
import type {
  AddressLookup,
  DropInConfiguration,
  RecurringPaymentRequest,
} from '@/platform/vendors/dropIn/types';
import type { PaymentsScreenParams } from '../paymentsScreenParams';
import { amountFor } from './paymentRequests';
import { checkIfRecurring, getMerchantIDandName } from './paymentSupport';

/** Apple Pay has to be told of a charge that comes again. */
function recurringRequestOf(params: PaymentsScreenParams): RecurringPaymentRequest | undefined {
  const { cartItems, topupRenewObject, autoRenewProductId, amount } = params;
  if (!checkIfRecurring(cartItems) && !topupRenewObject?.topUpCap && !autoRenewProductId) return undefined;
  const texts = getConfigJs().paymentMessages?.applePay;
  return {
    description: texts?.description || 'ApplePay Recurring Subscription for Tuvora',
    regularBilling: {
      amount: toMinorUnits(amount),
      label: texts?.label || 'Monthly payment',
      intervalCount: texts?.recurringIntervalCount || 30,
      intervalUnit: texts?.recurringIntervalUnit || 'day',
      startDate: new Date().toISOString(),
    },
    managementURL: texts?.managementURL || buildValues.applePayManagementUrl,
  };
}

export function dropInConfiguration(
  params: PaymentsScreenParams,
  chosenType: string,
  addressLookup: AddressLookup,
): DropInConfiguration {
  const { countryCode } = Config;
  return {
    // A change of account is opened with an amount that nobody is charged.
    amount: params.isChangeAccount ? undefined : amountFor(params, chosenType),
    countryCode,
    clientKey: Config.client_key,
    environment: Config.ENVIRONMENT,
    returnUrl,
    locale: getDeviceLanguageWithCountryCode(),
    list: {
      showPreselectedStoredPaymentMethod: params.showPreselectedStoredPaymentMethod ?? false,
      skipListWhenSinglePaymentMethod: true,
    },
    card: {
      holderNameRequired: true,
      hideCvc: params.hideCvc ?? false,
      hideCvcStoredCard: params.hideCvcStoredCard ?? false,
      showStorePaymentField: params.showsStorePaymentMethodField ?? true,
      supported: getSupportCardCountryArray(countryCode),
      addressVisibility: countryCode === GB ? AdyenAddressFormType.lookup : AdyenAddressFormType.none,
      ...addressLookup,
    },
    applepay: { ...getMerchantIDandName(countryCode), recurringPaymentRequest: recurringRequestOf(params) },
  };
}
