import type { Customer, Language } from '@sandbox/core/customers';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { setAEMURL } from '@/common/config/countrySettings';
import * as types from '@/common/constants/contentTypes';
import { changeLanguage } from '@/common/locales/language';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { fetchConfigContentRequest, fetchRoVeririDashboardContentRequest } from '@/content/aemOffers';
import { API } from '@/gateway/graphql/API';
import {
  GET_DASHBOARD_POSTPAID_BY_MSISDN,
  GET_DASHBOARD_PREPAID_BY_MSISDN,
  type GetDashboardData,
} from '@/gateway/graphql/documents/dashboard';
import { updateUser } from '@/gateway/store/oldActions';
import { ActivePlanVerticalStatsNew } from '@/screens/plans/ActivePlanVerticalStatsNew';
import { store } from '@/store';
import { showGallery } from './gallery';

/* `?as=jonas` shows the plans of another customer of the sandbox, `&language=de` in their language. */
const query = new URLSearchParams(window.location.search);

async function signIn(): Promise<Customer> {
  const answer = await fetch('/sandbox/sign-in', {
    method: 'POST',
    body: JSON.stringify({ name: query.get('as') ?? 'emma' }),
  });
  const customer: Customer & { language: Language } = await answer.json();
  const { country, numbers, email } = customer;
  Config.countryCode = country;
  setAEMURL(country);
  await changeLanguage(query.get('language') ?? 'en');
  store.dispatch(
    updateUser({
      type: 'registeredUser',
      emailId: email,
      phone: numbers[0]?.msisdn,
      msisdns: numbers.map(({ msisdn }) => msisdn),
      planType: numbers[0]?.billing.toLowerCase(),
    }),
  );
  store.dispatch(fetchConfigContentRequest({ country: country.toLowerCase() }));
  store.dispatch(fetchRoVeririDashboardContentRequest());
  return customer;
}

const dataOf = async ({ msisdn, billing }: Customer['numbers'][number]) => {
  const document = billing === 'PREPAID' ? GET_DASHBOARD_PREPAID_BY_MSISDN : GET_DASHBOARD_POSTPAID_BY_MSISDN;
  return (await API.get(document, { msisdn, forceRefresh: false })).getDashboardData;
};

const useBlock = (type: string): Dynamic =>
  useSelector(({ aemOffers }: RootState) => (aemOffers.roVeririDashboard.data as Dynamic)?.[type]);

const OnPage = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: -16, paddingTop: 16, backgroundColor: '#f6f3f1' }}>{children}</View>
);

function Plans({ data, ...more }: { data: GetDashboardData } & Dynamic) {
  const aemContent = useBlock(types.GET_DASHBOARD_PLANS);
  if (!aemContent) return null;
  return (
    <OnPage>
      <ActivePlanVerticalStatsNew
        planType="plans"
        plansList={data.plans}
        dashboardData={data}
        aemContent={aemContent}
        fromDashboard={data.userBillingType === 'PREPAID'}
        buttonText="Change plan"
        onButtonPress={() => {}}
        {...more}
      />
    </OnPage>
  );
}

async function show() {
  const { firstName, numbers } = await signIn();
  const all = await Promise.all(numbers.map(dataOf));
  showGallery(
    `Plans of ${firstName}`,
    all.map((data, index) => [numbers[index]?.msisdn ?? '', () => <Plans data={data} />]),
  );
}

show();
