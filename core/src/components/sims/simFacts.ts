import { shallowEqual, useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { GET_DASHBOARD_SIM_SWITCH } from '@/common/constants/contentTypes';
import { DK } from '@/common/constants/countries';
import { formatPhoneNumberByCountry } from '@/common/format/phoneNumbers';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import type { MultiMsisdnDetails } from '@/gateway/graphql/documents/numbers';

/** A number of the account, as the gateway lists it. */
export type NumberDetails = MultiMsisdnDetails['msisdnDetails'][number];

/** The texts and switches of the number widgets. The page with them is the dashboard's to fetch. */
export const useSimSwitchTexts = (): Dynamic =>
  useSelector(({ aemOffers }: RootState) => aemOffers.roVeririDashboard.data?.[GET_DASHBOARD_SIM_SWITCH]);

/** The numbers of the account; undefined until they are here. */
export const useNumberList = (): Partial<MultiMsisdnDetails> | undefined =>
  useSelector(({ apiUser }: RootState) => apiUser.multiMsisdnDetails.data?.getMultiMsisdnDetails);

export const useSimCountry = () =>
  useSelector(() => ({ country: Config.countryCode, holdsSeveral: Config.msisdnCount > 1 }), shallowEqual);

/** A number as people of the country write it. */
export const nationalNumber = (msisdn: string | undefined, country: string | undefined): string =>
  (country === DK ? formatPhoneNumberByCountry(msisdn, country) : validateCountryCode(msisdn, country)) ?? '';
