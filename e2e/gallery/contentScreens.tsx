import { NavigationContext } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Config } from '@/common/config/config';
import { setAEMURL } from '@/common/config/countrySettings';
import { changeLanguage } from '@/common/locales/language';
import type { Dynamic } from '@/common/types/dynamic';
import { DynamicFormScreen } from '@/content/screens/DynamicFormScreen';
import { NetworkChangeScreen } from '@/content/screens/NetworkChangeScreen';
import { WebViewScreen } from '@/content/screens/WebViewScreen';
import { showGallery } from './gallery';

/* `?country=DE&language=de` shows the pages of another country. */
const query = new URLSearchParams(window.location.search);
const country = query.get('country') ?? 'GB';
const language = query.get('language') ?? 'en';

const navigation: Dynamic = {
  getState: () => undefined,
  canGoBack: () => false,
  dispatch: (action: unknown) => console.info('navigates', JSON.stringify(action)),
};

const Phone = ({ children }: { children: ReactNode }) => (
  <NavigationContext.Provider value={navigation}>
    <View style={{ height: 780, borderWidth: 1, borderColor: '#ddd' }}>{children}</View>
  </NavigationContext.Provider>
);

async function show() {
  Config.countryCode = country;
  setAEMURL(country);
  await changeLanguage(language);
  const site = `${Config.aemUrl}/${language}`;
  const form = (url: string) => <DynamicFormScreen navigation={navigation} route={{ params: { url } }} />;
  showGallery('Screens made of content', [
    [
      'The new network',
      () => (
        <Phone>
          <NetworkChangeScreen navigation={navigation} />
        </Phone>
      ),
    ],
    [
      'A page of the website',
      () => (
        <Phone>
          <WebViewScreen navigation={navigation} route={{ params: { url: `${site}/help.html` } }} />
        </Phone>
      ),
    ],
    ['A form', () => <Phone>{form(`/${language}/roveriri/profile/cancel-plan.html`)}</Phone>],
  ]);
}
void show();
