import { View } from 'react-native';
import { Config } from '@/common/config/config';
import { setAEMURL } from '@/common/config/countrySettings';
import { aemOffersActions } from '@/content/aemOffers';
import type { MenuEntry } from '@/navigation/menus/menuEntries';
import { type MenuInfo, RenderMenuItem } from '@/navigation/menus/RenderMenuItem';
import { store } from '@/store';
import { showGallery } from './gallery';

Config.countryCode = 'DE';
setAEMURL('DE');
const labels = { partialPromo: '{0} Monate {1} % günstiger', freeMonthsPromo: '{0} Monate kostenlos' };
const postpaidDynamicPromoLabels = { retention: labels, postpaid: labels };
store.dispatch(aemOffersActions.fetchConfigContentSuccess({ data: { postpaidDynamicPromoLabels } }));

const promotion = {
  promoDuration: 6,
  promotionDiscount: 50,
  promotionId: 'x',
  isDynamicPromotion: true,
} as const;
const info: MenuInfo = {
  isPostPaid: true,
  retentionDetails: { status: 'eligible' },
  multiRetentionDetails: null,
  dynamicRetentionInfo: promotion,
  dynamicPrepaidPromoInfo: { ...promotion, promotionDiscount: 100 },
};
const icon = (name: string) => `/content/dam/tuvora/icons/${name}.svg`;
const entries: MenuEntry[] = [
  { label: 'Mein Profil', icon: icon('account') },
  { label: 'Vertrag verlängern', icon: icon('refresh'), appNavigationLink: 'retention' },
  { label: 'Zum Vertrag wechseln', icon: icon('contract'), appNavigationLink: 'prepaidWithPromo' },
  { label: 'Vertragszusammenfassung und Produktinformationsblätter ansehen', icon: icon('document') },
];
const list = (isMenuByCategoryEnabled: boolean) => () => (
  <View style={{ marginHorizontal: -16, paddingVertical: 8, backgroundColor: '#f4f4f4' }}>
    {entries.map((item) => (
      <RenderMenuItem
        key={item.label}
        item={item}
        info={info}
        onPressItem={() => undefined}
        isMenuByCategoryEnabled={isMenuByCategoryEnabled}
      />
    ))}
  </View>
);

showGallery('Menu entries', [
  ['In one list', list(false)],
  ['Below a heading', list(true)],
]);
