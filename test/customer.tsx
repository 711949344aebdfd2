import { NavigationContext } from '@react-navigation/native';
import { render, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { inCountry } from '@/common/config/fixtures';
import { changeLanguage } from '@/common/locales/language';
import type { Dynamic } from '@/common/types/dynamic';
import { fetchConfigContentRequest, fetchRoVeririDashboardContentRequest } from '@/content/aemOffers';
import { updateUser } from '@/gateway/store/oldActions';
import { getDashboardDataRequest } from '@/state/apiUser';
import { createAppStore } from '@/store';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { signInAs } from './phone';

/**
 * Draws a widget for a customer of the sandbox, in English, with the content page and the data that the dashboard
 * would have for them. What it asks its navigation for is in `opened`.
 */
export async function showFor(name: string, draw: (page: Dynamic, data: Dynamic) => ReactElement) {
  const { country, email, crmId, numbers } = await signInAs(name);
  inCountry(country);
  await changeLanguage('en');
  const msisdns = numbers.map(({ msisdn }) => msisdn);
  const [msisdn = ''] = msisdns;
  const isPrepaid = numbers[0]?.billing === 'PREPAID';
  const store = createAppStore();
  store.dispatch(
    updateUser({
      type: 'registeredUser',
      emailId: email,
      crmId,
      msisdns,
      phone: msisdn,
      planType: isPrepaid ? 'prepaid' : 'postpaid',
    }),
  );
  store.dispatch(fetchConfigContentRequest({ country: country.toLowerCase() }));
  store.dispatch(fetchRoVeririDashboardContentRequest());
  store.dispatch(getDashboardDataRequest({ isPrepaid, variables: { msisdn, forceRefresh: false } }));
  await waitFor(() => {
    const { aemOffers, apiUser } = store.getState();
    for (const record of [aemOffers.configJs, aemOffers.roVeririDashboard, apiUser.dashboard])
      expect(record.status).toBe('success');
  });

  const opened: Dynamic[] = [];
  const navigation: Dynamic = {
    isFocused: () => true,
    addListener: () => () => {},
    getState: () => undefined,
    dispatch: ({ payload }: Dynamic) => opened.push(payload),
    goBack: () => opened.push('back'),
  };
  const { aemOffers, apiUser } = store.getState() as Dynamic;
  await render(
    <NavigationContext.Provider value={navigation}>
      <ThemeProvider>
        <Provider store={store}>
          {draw(aemOffers.roVeririDashboard.data, apiUser.dashboard.data.getDashboardData)}
        </Provider>
      </ThemeProvider>
    </NavigationContext.Provider>,
  );
  return { store, opened, navigation, msisdn };
}
