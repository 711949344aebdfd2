import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Config } from '@/common/config/config';
import { getAEMBaseURL, setAEMURL } from '@/common/config/countrySettings';
import { changeLanguage } from '@/common/locales/language';
import type { Dynamic } from '@/common/types/dynamic';
import { Button } from '@/components/buttons/Button';
import { PlanPopup } from '@/components/popups/PlanPopup';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import { updateUser } from '@/gateway/store/oldActions';
import { BannerCarousel } from '@/screens/dashboard/banners/BannerCarousel';
import { DashboardBanner } from '@/screens/dashboard/banners/DashboardBanner';
import { DashboardDynamicBanner } from '@/screens/dashboard/banners/DashboardDynamicBanner';
import { DashboardFreeSimBanner } from '@/screens/dashboard/banners/DashboardFreeSimBanner';
import { DunningBanner } from '@/screens/dashboard/banners/DunningBanner';
import { DunningPopUp } from '@/screens/dashboard/banners/DunningPopUp';
import { HardUpdateModal } from '@/screens/dashboard/banners/HardUpdateModal';
import { OutageBanner } from '@/screens/dashboard/banners/OutageBanner';
import { RewardRightImage } from '@/screens/dashboard/banners/RewardRightImage';
import { store } from '@/store';
import { showGallery } from './gallery';

/* `?country=DE&language=de` chooses the texts; each banner comes from the page of a country that has it. */
const query = new URLSearchParams(window.location.search);
const country = query.get('country') ?? 'GB';
const language = query.get('language') ?? 'en';

/** The blocks of a country's dashboard page, by component type. */
async function blocksOf(site: string): Promise<Record<string, Dynamic>> {
  const answer = await fetch(`${getAEMBaseURL(site)}/${language}/roveriri.model.json`);
  const { ':items': items }: Dynamic = await answer.json();
  const blocks: Dynamic[] = Object.values(items.root[':items']);
  return Object.fromEntries(blocks.map((block) => [block[':type'].replace('tuvora/components/', ''), block]));
}

const OnPage = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: -16, paddingVertical: 16, backgroundColor: '#f6f3f1' }}>{children}</View>
);

const navigation = { getState: () => undefined, dispatch: console.log };
const nothing = () => {};

/** A button that opens what covers the page. */
function Opener({ name, draw }: { name: string; draw(close: () => void): ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button onPress={() => setOpen(true)}>{name}</Button>
      {isOpen && draw(() => setOpen(false))}
    </>
  );
}

const dunning = (name: string, inputs: Partial<Parameters<typeof DunningPopUp>[0]>) =>
  [
    name,
    () => (
      <Opener
        name={name}
        draw={(close) => (
          <PlanPopup content name="Overdue bill" isVisible>
            <DunningPopUp country="NL" payNowButton={close} {...inputs} />
          </PlanPopup>
        )}
      />
    ),
  ] as [string, () => ReactNode];

const long =
  'Donaudampfschifffahrtsgesellschaft: everything that you always wanted to know about it, in one long line';

async function show() {
  Config.countryCode = country;
  setAEMURL(country);
  await changeLanguage(language);
  store.dispatch(updateUser({ type: 'registeredUser', phone: '447700900101', showfor: ['prepaid'] }));
  store.dispatch(fetchConfigContentRequest({ country: country.toLowerCase() }));
  const [british, german, french, danish] = await Promise.all(['GB', 'DE', 'FR', 'DK'].map(blocksOf));
  const carousel = british?.['brand-refresh/dashboard/bannercarousel'];
  const dynamic = french?.bannercarousel;
  const about = danish?.abouttuvora;
  const tile = british?.imagetextcta;
  const promotion = german?.['brand-refresh/dashboard/dashboardbanner'];
  const outage = danish?.['banners-teasers/outagebanner'].app;
  const only = (index: number, change?: object) => ({
    ...dynamic,
    banners: [{ ...dynamic.banners[index], ...change }],
  });
  const dynamicInputs = { earnNowCTA: nothing, navigation, isActivePlan: true, rafProps: dynamic?.rafProps };
  const enrolled = { data: { getCustomerRAF: true } };

  const states: [string, () => ReactNode][] = [
    [
      'OutageBanner',
      () => (
        <>
          <OutageBanner
            text={outage.title.text}
            description={outage.description.text}
            icon={outage.title.icon}
          />
          <View style={{ height: 8 }} />
          <OutageBanner description={long} icon={outage.title.icon} />
          <View style={{ height: 8 }} />
          <OutageBanner description={outage.description.text} />
        </>
      ),
    ],
    [
      'DashboardBanner',
      () => (
        <DashboardBanner
          dashboardBanner={promotion}
          isPrepaid
          retentionNotEligible
          navigation={navigation}
          dynamicPrepaidPromotionInfo={null}
        />
      ),
    ],
    [
      'DashboardBanner without its picture',
      () => (
        <DashboardBanner
          dashboardBanner={{ genericBanner: { mobile: { valid: true, src: '/missing.png', alt: long } } }}
          retentionNotEligible
          navigation={navigation}
        />
      ),
    ],
    ['BannerCarousel', () => <BannerCarousel aemData={carousel} navigation={navigation} />],
    [
      'BannerCarousel with one banner, and its picture missing',
      () => (
        <BannerCarousel
          navigation={navigation}
          aemData={{
            title: long,
            banners: [
              { ...carousel.banners[0], mobile: { ...carousel.banners[0].mobile, src: '/missing.png' } },
            ],
          }}
        />
      ),
    ],
    ['DashboardDynamicBanner', () => <DashboardDynamicBanner {...dynamicInputs} aemContent={dynamic} />],
    [
      'DashboardDynamicBanner that moves by itself',
      () => (
        <DashboardDynamicBanner
          {...dynamicInputs}
          getCustomerRaf={enrolled}
          aemContent={{ ...dynamic, loopTime: 3000, counterOptions: undefined }}
        />
      ),
    ],
    ...dynamic.banners.map((_: unknown, index: number): [string, () => ReactNode] => [
      `DashboardDynamicBanner with banner ${index + 1} alone`,
      () => <DashboardDynamicBanner {...dynamicInputs} aemContent={only(index)} />,
    ]),
    [
      'DashboardDynamicBanner, refer a friend in a text banner',
      () => (
        <DashboardDynamicBanner
          {...dynamicInputs}
          aemContent={only(0, { bannerType: 'textCta', bannerVariation: 'RAF' })}
        />
      ),
    ],
    [
      'DashboardDynamicBanner with long texts',
      () => (
        <DashboardDynamicBanner
          {...dynamicInputs}
          aemContent={{
            ...dynamic,
            banners: dynamic.banners.map((item: object) => ({
              ...item,
              bannerVariation: '',
              heading: long,
              subHeading: long,
              ctaLabel: 'Jetzt Datenvolumen nachbuchen',
            })),
          }}
        />
      ),
    ],
    [
      'DashboardDynamicBanner after an order',
      () => (
        <DashboardDynamicBanner
          {...dynamicInputs}
          aemContent={{ ...dynamic, variant: 'transactional' }}
          currentBannerSequence={3}
        />
      ),
    ],
    [
      'DashboardFreeSimBanner',
      () => <DashboardFreeSimBanner aemContent={about} isPrepaid navigation={navigation} />,
    ],
    [
      'DashboardFreeSimBanner of a contract, without colours and picture',
      () => (
        <DashboardFreeSimBanner
          aemContent={{ title: long, description: about.description, actions: about.actions }}
          navigation={navigation}
        />
      ),
    ],
    [
      'DunningBanner',
      () => (
        <>
          <DunningBanner
            aemContent={german?.['dashboard/dunningbanner']}
            dunningMsisdnList={['4915510010001']}
            navigation={navigation}
          />
          <DunningBanner
            aemContent={german?.['dashboard/dunningbanner']}
            dunningMsisdnList={['4915510010001', '4915510010002', '4915510010003']}
            navigation={navigation}
          />
        </>
      ),
    ],
    ['RewardRightImage', () => <RewardRightImage aemContent={tile} navigation={navigation} />],
    [
      'RewardRightImage with long texts, an outline and no picture',
      () => (
        <RewardRightImage
          aemContent={{
            title: { text: long },
            subTitle: { text: long },
            cta: { ...tile.cta, style: 'outline', bgColor: undefined, textColor: undefined },
          }}
          navigation={navigation}
        />
      ),
    ],
    dunning('DunningPopUp', { isRepayAllowed: true }),
    dunning('DunningPopUp of a German contract', { country: 'DE', isPrepaid: false }),
    dunning('DunningPopUp where the bill can’t be paid', {}),
    [
      'HardUpdateModal',
      () => (
        <Opener
          name="HardUpdateModal"
          draw={() => (
            <HardUpdateModal
              isVisible
              aemContent={store.getState().aemOffers.configJs.data.appUpdateAlerts?.hardUpdate}
            />
          )}
        />
      ),
    ],
  ];
  showGallery(
    'Banners of the dashboard',
    states.map(([name, Draw]) => [
      name,
      () => (
        <OnPage>
          <Draw />
        </OnPage>
      ),
    ]),
  );
}

show();
