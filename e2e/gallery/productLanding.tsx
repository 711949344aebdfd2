import { View } from 'react-native';
import { Config } from '@/common/config/config';
import { setAEMURL } from '@/common/config/countrySettings';
import { changeLanguage } from '@/common/locales/language';
import { ProductLanding } from '@/screens/shop/ProductLanding';
import { showGallery } from './gallery';
import { onPhone } from './onPhone';

/* No menu leads to this page. `?country=DE&language=de` shows that of another country. */
const query = new URLSearchParams(window.location.search);
const country = query.get('country') ?? 'GB';

const Landing = onPhone(ProductLanding);

/** Its carousel is as wide as the window. */
const WholeWidth = () => (
  <View style={{ marginHorizontal: -17 }}>
    <Landing />
  </View>
);

async function show() {
  Config.countryCode = country;
  setAEMURL(country);
  await changeLanguage(query.get('language') ?? 'en');
  showGallery('The landing page of the shop', [['Banner, offers, reviews', WholeWidth]]);
}
void show();
