/*
 * Loads the customer's personal details once on mount and turns them into the texts and the
 * address that the prefilled page shows. Name, birth date and addresses come from the request made
 * here, the email address from the user record in the store, and the number from the caller. The
 * request's callbacks move one local status from loading to success or failure, and retry starts
 * that round again. From the loaded data the hook also derives whether something needed is absent.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { dayjs } from '@/common/dates/dayjs';
import type { RootState } from '@/common/store/stateAccess';
import { isUserLoggedIn } from '@/common/user/userState';
import { BIRTH_DATE_FORMAT } from '@/components/dates/BirthDateField';
import type { PersonalDetails } from '@/gateway/graphql/documents/profile';
import { portInDetails } from '@/gateway/store/oldActions';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { toOrderAddress } from '@/screens/checkout/useBuyerProfile';
import { getFullUserDetailsRequest } from '@/state/apiUser';
import { useAsk } from '@/state/requests/useAsk';
import { customer } from '@/state/user/customer';
import type { PersonalDetailsInfo } from './prefilledContent';

/**
 * Blank means empty or whitespace only, and becomes null. Other text comes back untrimmed.
 */
const unlessBlank = (text: string | null | undefined) => (text?.trim() ? text : null);

function addressOf({ addresses }: PersonalDetails): SelectedAddress {
  // Only the first address counts. An account with none gets blank fields, so the conversion below
  // still has an object to read.
  const home = addresses?.[0] ?? {
    street: '',
    houseNumber: '',
    postCode: '',
    city: '',
    additionalInformation: '',
  };
  // A blank street becomes undefined in place of an empty string.
  return { ...toOrderAddress(home, Config.countryCode), street: home.street || undefined };
}

/** A contract needs the whole address: without the house number neither post nor SIM arrives. */
const isWhole = ({ address1, address2, postcode, city }: SelectedAddress) =>
  [address1, address2, postcode, city].every(unlessBlank);

/** Keeps the customer's record in step with their session. */
function useSessionUser() {
  const session = useSelector(({ apiUser }: RootState) => apiUser.userSession);
  // Runs when the status changes, so a renewal is noticed by the status leaving success and coming
  // back to it.
  useEffect(() => {
    if (session.status === 'success' && isUserLoggedIn()) customer.sessionRenewed(session);
  }, [session.status]);
  return useSelector(({ oldReducer }: RootState) => oldReducer.userDetails);
}

/** What the account says of the customer. */
export function usePrefilledDetails(msisdn: string | undefined) {
  const dispatch = useDispatch();
  const user = useSessionUser();
  const [profile, setProfile] = useState<{
    status: 'loading' | 'success' | 'failure';
    data?: PersonalDetails;
  }>({
    status: 'loading',
  });

  // Serves failed requests and also replies that succeed but carry no personal details.
  const fail = () => {
    setProfile({ status: 'failure' });
    LogsManager.getInstance().logPreToPostComplete(false);
  };
  // The record stays as it is: the cart reads the customer's age there.
  const request = useAsk(getFullUserDetailsRequest, {
    onSuccess(record) {
      const data = record.data?.getPersonalDetails;
      if (!data) return fail();
      setProfile({ status: 'success', data });
      // The customer keeps their number: one to port is left over from an order that was given up.
      dispatch(portInDetails());
      LogsManager.getInstance().logPreToPostStart(true);
    },
    onFailure: fail,
  });
  const ask = () => request({ country: Config.countryCode });
  useEffect(ask, []);
  // Back to loading first, so that the earlier failure is gone while the new request runs.
  const retry = () => {
    setProfile({ status: 'loading' });
    ask();
  };

  const { name, dateOfBirth, addresses } = profile.data ?? {};
  // Present as soon as the profile is, even with blank fields. Whether it is whole is judged
  // separately, for txtAddress.
  const address = profile.data && addressOf(profile.data);
  const info: PersonalDetailsInfo = {
    txtFirstName: unlessBlank(name?.firstName),
    txtLastName: unlessBlank(name?.lastName),
    txtEmailAddress: unlessBlank(user?.emailId),
    txtNumber: unlessBlank(msisdn),
    txtDOB: unlessBlank(dateOfBirth) && dayjs(dateOfBirth).format(BIRTH_DATE_FORMAT),
    txtAddress: (address && isWhole(address) && address.fullFormattedAddress) || null,
  };
  // An account with no address at all still counts as complete, but one whose first address is
  // only partly filled does not. With names and birth date present, an empty list gives no gap,
  // while an address lacking its house number gives one. Email and number play no part.
  const isComplete =
    info.txtFirstName && info.txtLastName && info.txtDOB && (info.txtAddress || !addresses?.length);

  // While loading or after a failure hasGaps is false, since nothing is known yet about what the
  // account lacks.
  return { profile: { ...profile, retry }, info, address, hasGaps: Boolean(profile.data) && !isComplete };
}
