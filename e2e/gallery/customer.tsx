import { NavigationContext } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { setAEMURL } from '@/common/config/countrySettings';
import { inCountry } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { UserTypeIdentifier } from '@/common/enums/users';
import { changeLanguage } from '@/common/locales/language';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { fetchConfigContentRequest, fetchRoVeririDashboardContentRequest } from '@/content/aemOffers';
import { updateUser } from '@/gateway/store/oldActions';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { getDashboardDataRequest, getMultiMsisdnDetailsRequest } from '@/state/apiUser';
import { store } from '@/store';
import { showGallery } from './gallery';

const address = new URLSearchParams(window.location.search);

/** Signs in a customer of the sandbox, as the app has them when the dashboard stands. */
async function loadCustomer(name: string) {
  const answer = await fetch('/sandbox/sign-in', { method: 'POST', body: JSON.stringify({ name }) });
  const { email, crmId, country, language, numbers } = await answer.json();
  const shown = address.get('language') ?? language;
  await keyValueStore.setItem(STORAGE_KEYS.COUNTRY_CODE, country);
  await keyValueStore.setItem(STORAGE_KEYS.LANGUAGE_CODE, shown);
  inCountry(country as Country);
  await changeLanguage(shown);
  const msisdns = numbers.map(({ msisdn }: Dynamic) => msisdn);
  const isPrepaid = numbers[0]?.billing === 'PREPAID';
  store.dispatch(
    updateUser({
      type: UserTypeIdentifier.REGISTERED_USER,
      emailId: email,
      crmId,
      msisdns,
      phone: msisdns[0],
      planType: isPrepaid ? 'prepaid' : 'postpaid',
    }),
  );
  store.dispatch(fetchConfigContentRequest({ country: country.toLowerCase() }));
  store.dispatch(fetchRoVeririDashboardContentRequest());
  store.dispatch(getMultiMsisdnDetailsRequest());
  store.dispatch(
    getDashboardDataRequest({ isPrepaid, variables: { msisdn: msisdns[0], forceRefresh: false } }),
  );
}

const navigation: Dynamic = {
  isFocused: () => true,
  addListener: () => () => {},
  dispatch: (action: unknown) => console.info('navigates', JSON.stringify(action)),
  getState: () => undefined,
};

/** What the widgets of a customer's page are drawn with. */
export interface CustomerProps {
  /** The dashboard data. */
  data: Dynamic;
  /** The blocks of the dashboard's content page, by their types. */
  page: Dynamic;
  navigation: Dynamic;
}

/**
 * A gallery of widgets with the data of a customer: `?as=jonas` says whose, else those of the `usual` one, and
 * `?language=en` in which language.
 */
export function showCustomerGallery(
  title: string,
  states: [name: string, draw: ComponentType<CustomerProps>][],
  usual = 'emma',
) {
  const loading = loadCustomer(address.get('as') ?? usual);
  showGallery(
    title,
    states.map(([name, Draw]) => [name, () => <WithData loading={loading} Draw={Draw} />]),
  );
}

function WithData({ loading, Draw }: { loading: Promise<void>; Draw: ComponentType<CustomerProps> }) {
  const [isReady, setReady] = useState(false);
  const data = useSelector(({ apiUser }: RootState) => (apiUser.dashboard.data as Dynamic)?.getDashboardData);
  const page = useSelector(({ aemOffers }: RootState) => aemOffers.roVeririDashboard.data as Dynamic);
  const isConfigured = useSelector(({ aemOffers }: RootState) => aemOffers.configJs.status === 'success');
  useEffect(() => {
    // The configuration says how many numbers an account may hold.
    if (isConfigured) loading.then(() => setAEMURL(Config.countryCode)).then(() => setReady(true));
  }, [isConfigured]);
  if (!isReady || !data || !Object.keys(page ?? {}).length) return <Text>…</Text>;
  return (
    <NavigationContext.Provider value={navigation}>
      <View style={{ marginHorizontal: -16, paddingVertical: 16, backgroundColor: '#f6f3f1' }}>
        <Draw data={data} page={page} navigation={navigation} />
      </View>
    </NavigationContext.Provider>
  );
}
