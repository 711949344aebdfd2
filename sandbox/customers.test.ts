/*
 * Signs in as each seeded customer who has a number, sends a broad set of the app's requests
 * through a fresh store, and waits until none is loading or failed. The answers themselves are not
 * compared with anything.
 */
import { signInAs } from '@test/phone';
import { createAppStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import type { Action } from '@/common/store/stateAccess';
import * as minor from '@/state/apiMinor';
import { fetchRecurringPromotionsDataRequest } from '@/state/apiOffers';
import * as purchase from '@/state/apiPurchase';
import * as user from '@/state/apiUser';
import type { RequestRecord } from '@/state/requests/requestRecords';
import { type Customer, seedCustomers } from './core/customers';

/** What the app asks of a customer's account without being told to. */
function questions({ country, crmId, numbers }: Customer): Action[] {
  // The cast tells the compiler that there is a first number. The filter on the customers below
  // makes that true; with an empty list this line would throw.
  const [{ msisdn, billing }] = numbers as [Customer['numbers'][0]];
  const of = { msisdn };
  // The list is the same for prepaid and contract customers and for all countries, so requests
  // named for Dutch offers or postpaid add-ons must also get an answer for customers whom they
  // don't fit.
  return [
    user.getUserSessionRequest({ selectedMsisdn: msisdn }),
    user.getFullUserDetailsRequest(),
    user.getUserProfileRequest(of),
    user.getMultiMsisdnDetailsRequest(),
    user.getDashboardDataRequest({
      isPrepaid: billing === 'PREPAID',
      variables: { ...of, forceRefresh: false },
    }),
    user.getActivationStatusRequest({ ...of, service: 'Mobile' }),
    user.getAddOnsRequest({ billingType: billing }),
    user.getAddOnsPostPaidRequest({ billingType: 'POSTPAID' }),
    user.getAllPostpayProductsWithPromotionsRequest(),
    user.checkPostPaidEligibilityRequest(of),
    user.getPurchaseEligibilityRequest(of),
    user.verifyPurchaseSubscriptionRequest({ all: true }),
    user.checkAutoRenewCardExpiredRequest(of),
    user.getOrderHistoryRequest(of),
    user.getNotificationInboxMessagesRequest(),
    user.fetchInboxMessageNotificationsRequest(''),
    user.fetchRewardsRedirectUrlRequest({ paymentCheckEnabled: true }),
    user.fetchContractInformationRequest(of),
    user.getUserCurrentPlanRequest(of),
    user.getUserPostpaidStatusRequest(),
    user.getRententionDetailsRequest(of),
    user.getMultiRententionDetailsRequest(),
    user.getUsageHistorySettingsRequest(),
    user.validateMsisdnsForFmvnoMigrationRequest(),
    minor.getOverallReviewsRequest(),
    minor.getTrustedReviewsRequest(),
    minor.getTopUpDataRequest({ channelName: 'App', countryCode: country }),
    minor.getPayAsGoOffersRequest(),
    minor.getPrepaidNlOffersRequest(),
    minor.getCustomerRafRequest({ crmId }),
    minor.getCustomerRafDetailsRequest({}),
    minor.getChangePlanDataRequest(of),
    minor.getNlDunningRequest(of),
    minor.getActivityHistoryRequest({ ...of, startDate: '2026-01-01' }),
    minor.getPrfmSimSwapeRequest(),
    minor.getCurrentSimSwapRequestRequest(),
    minor.getPortInsRequest(of),
    purchase.getPaymentMethodsRequest(),
    purchase.getSimsRequest(),
    purchase.checkPayWithInvoiceRequest(msisdn),
    purchase.checkDuplicatePurchaseRequest({ ...of, timeWindowHours: 24 }),
    purchase.fetchCartItemsRequest(of),
    fetchRecurringPromotionsDataRequest(),
  ];
}

/**
 * Read while the tests are being collected, because `test.each` needs its rows before any test
 * runs.
 */
const customers = seedCustomers().filter(({ numbers }) => numbers.length);

// The first name is in the row just to fill `%s` in the title; the test takes the customer from
// the second place.
test.each(customers.map((customer) => [customer.firstName, customer] as const))(
  'the app gets an answer to all that it asks about %s',
  async (_, customer) => {
    inCountry(customer.country);
    await signInAs(customer.email.split('@')[0] ?? '');
    // A new store for each customer, so that no request record of the one before is counted.
    const store = createAppStore();
    // Nothing is awaited between the requests, so they are under way together and none may rely on
    // the answer to an earlier one.
    for (const question of questions(customer)) store.dispatch(question);
    // Reads the state anew at each call, as the wait below repeats it. It returns readable lines
    // instead of a count, so a failed test shows which requests are stuck or refused, with message
    // and code.
    const unanswered = () => {
      const { apiUser, apiMinor, apiPurchase, apiOffers } = store.getState();
      return Object.entries<RequestRecord>({ ...apiUser, ...apiMinor, ...apiPurchase, ...apiOffers }).flatMap(
        ([key, { status, message, code }]) =>
          status === 'loading' || status === 'failure' ? [`${key}: ${status} ${message} ${code}`] : [],
      );
    };
    // Tries again until the list is empty. A failure also stays in the list unless its record
    // changes, so it is reported when the three seconds are over.
    await waitFor(() => expect(unanswered()).toEqual([]), { timeout: 3000 });
  },
);
