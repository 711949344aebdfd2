import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createAppStore } from '@test/store';
import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { Config } from '@/common/config/config';
import { changeLanguage } from '@/common/locales/language';
import { fetchAllContentAgain } from '@/content/reload';
import { CurrentTexts } from './CurrentTexts';

const store = createAppStore();

test('after a change of language or country, pages that are still open are drawn afresh, but not the one in front', async () => {
  const drawn = { Below: 0, Front: 0 };
  const page = (name: keyof typeof drawn) => () => {
    useState(() => {
      drawn[name] += 1;
    });
    return null;
  };
  const pages = { Below: page('Below'), Front: page('Front') };
  const { Navigator, Screen } = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  await render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Navigator screenLayout={({ children }) => <CurrentTexts>{children}</CurrentTexts>}>
          <Screen name="Below" component={pages.Below} />
          <Screen name="Front" component={pages.Front} />
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => navigation.navigate('Front'));
  expect(drawn).toEqual({ Below: 1, Front: 1 });

  await act(() => changeLanguage('de'));
  expect(drawn).toEqual({ Below: 2, Front: 1 });

  await act(async () => {
    Config.countryCode = 'DE';
    store.dispatch(fetchAllContentAgain());
  });
  expect(drawn).toEqual({ Below: 3, Front: 1 });
});
