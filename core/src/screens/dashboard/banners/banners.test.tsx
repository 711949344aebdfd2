import { phone } from '@test/device/_phone';
import { giveFault } from '@test/phone';
import { navigation, showFor } from '@test/show';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Config } from '@/common/config/config';
import { ConfigManager } from '@/common/remote/ConfigManager';
import { followLink } from '@/common/slots';
import { updateUser } from '@/gateway/store/oldActions';
import { toast } from '@/platform/screen/toast';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { BannerCarousel } from './BannerCarousel';
import { DashboardBanner } from './DashboardBanner';
import { DashboardDynamicBanner } from './DashboardDynamicBanner';
import { DashboardFreeSimBanner } from './DashboardFreeSimBanner';
import { DunningBanner } from './DunningBanner';
import { HardUpdateModal } from './HardUpdateModal';
import { RewardRightImage } from './RewardRightImage';

/** Where presses led: to pages of the app by their link value, and to addresses outside. */
const led: unknown[] = [];
const everybody = { showUserType: [''], hideUserType: ['no_one'] };

beforeEach(() => {
  led.length = 0;
  followLink.fill((link, details) => led.push([details?.appNavigationLink, link]));
  jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => {
    led.push(address);
  });
});

test('the carousel shows pictures made for the app in their order, and each leads somewhere', async () => {
  const banner = (alt: string, mobile: object, more = {}) => ({
    ...everybody,
    bannerType: 'imageLink',
    mobile: { valid: true, src: `/${alt}.png`, alt, ...mobile },
    ...more,
  });
  await showFor('emma', () => (
    <BannerCarousel
      navigation={navigation}
      aemData={{
        title: 'For you',
        banners: [
          banner('ten', { appSequence: '10', link: '/en/a.html' }),
          banner('none', { valid: false }),
          banner('text', {}, { bannerType: 'textCta' }),
          banner('contract', {}, { showUserType: ['postpaid'], hideUserType: [] }),
          banner('nine', { appSequence: '9', link: '/en/b.html', appNavigationLink: 'community' }),
        ],
      }}
    />
  ));
  for (const link of screen.getAllByRole('link')) await fireEvent.press(link);
  expect(led).toEqual([['community', '/en/b.html'], expect.stringContaining(`${Config.aemUrl}/en/a.html`)]);
});

const forBoth = {
  promotionId: 'half',
  promoDuration: 6,
  promotionDiscount: 50,
  isDynamicPromotion: true,
} as const;

test.each([
  ['a first contract', { isPrepaid: true, retentionNotEligible: true }, 'promotion'],
  ['a renewal', { isPrepaid: false, retentionNotEligible: false }, 'promotion'],
  ['a contract that runs on', { isPrepaid: false, retentionNotEligible: true }, 'generic'],
  ['nobody knows what yet', { isPrepaid: null, retentionNotEligible: true }, 'generic'],
])('the picture of a promotion shows to those who can have it: %s', async (_, customer, shown) => {
  const picture = (alt: string) => ({
    mobile: { valid: true, src: `/${alt}.png`, alt, link: 'en/offer.html' },
  });
  await showFor('emma', () => (
    <DashboardBanner
      {...customer}
      navigation={navigation}
      dynamicPrepaidPromotionInfo={forBoth}
      dynamicRetentionBannerInfo={forBoth}
      dashboardBanner={{
        genericBanner: picture('generic'),
        dynamicPromoBanner: { enable: true, bannerByPromoId: { half: picture('promotion') } },
      }}
    />
  ));
  await fireEvent.press(screen.getByRole('link', { name: shown }));
  // The link has no slash at its start, and must not become a part of the host's name.
  expect(led).toEqual([`${Config.aemUrl}/en/offer.html`]);
});

describe('a reward', () => {
  async function showReward(isActivePlan = true) {
    const outcomes: string[] = [];
    const banner = {
      ...everybody,
      bannerType: 'textCta',
      heading: 'A gift',
      ctaLabel: 'claim',
      ctaLink: '/en/gift.html',
      appNavigationLink: 'dashboard',
      rewardType: '1',
    };
    const { store } = await showFor('emma', () => (
      <DashboardDynamicBanner
        aemContent={{ banners: [banner] }}
        isActivePlan={isActivePlan}
        earnNowCTA={() => {}}
        navigation={navigation}
        rewardStatusCompletionHandler={(outcome) => outcomes.push(outcome)}
      />
    ));
    const claim = () => fireEvent.press(screen.getByRole('button', { name: 'claim' }));
    const record = () => store.getState().apiMinor.updateBannerClick.status;
    return { claim, outcomes, record };
  }

  it('can be claimed once a month, and again after a failure', async () => {
    phone.keyValues.set('CLICKED_BANNERS', 'unreadable');
    const { claim, outcomes, record } = await showReward();
    await giveFault({
      match: 'promotionsDataUpdate',
      kind: 'changed',
      values: { promotionsDataUpdate: false },
      times: 1,
    });
    await claim();
    await waitFor(() => expect(record()).toBe('failure'));
    await claim();
    await waitFor(() => expect(outcomes).toEqual(['claimedSuccessfully']));
    await waitFor(() =>
      expect(JSON.parse(phone.keyValues.get('CLICKED_BANNERS') ?? '')).toEqual({
        '1447700900101': {
          rewardType: '1',
          date: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]/),
        },
      }),
    );
    await claim();
    await waitFor(() => expect(outcomes).toEqual(['claimedSuccessfully', 'alreadyClaimed']));
    // Each press opened the banner's page as well.
    expect(led).toHaveLength(3);
  });

  it('needs a plan', async () => {
    const { claim, outcomes, record } = await showReward(false);
    await claim();
    expect([outcomes, record()]).toEqual([['failureWithNoActiveBundle'], 'idle']);
  });
});

test('a free SIM is in the cart before its page opens', async () => {
  const { store } = await showFor('emma', () => (
    <DashboardDynamicBanner
      earnNowCTA={() => {}}
      navigation={navigation}
      aemContent={{
        variant: 'transactional',
        banners: [
          { ...everybody, bannerType: 'imageLink', appSequence: 1, heading: 'Other' },
          {
            ...everybody,
            bannerType: 'imageLink',
            appSequence: 2,
            heading: 'A SIM',
            bannerImageLink: '/en/sim.html',
            appNavigationLink: 'order_new_sim',
          },
        ],
      }}
      currentBannerSequence={2}
    />
  ));
  await fireEvent.press(screen.getByRole('link'));
  await waitFor(() => expect(led).toEqual([['order_new_sim', '/en/sim.html']]));
  expect(store.getState().apiPurchase.cart.data).toMatchObject({
    items: [{ product: { flow: 'SimPurchaseFree' } }],
  });
});

test.each([
  ['/de/tuvora-empfehlen.html?from=https', [['tuvora-empfehlen.html', 'en/tuvora-empfehlen.html']]],
  ['https://tuvora.example/a', ['https://tuvora.example/a']],
  ['javascript:"https"', []],
])('the free-SIM banner follows %s', async (url, expected) => {
  await showFor('emma', () => (
    <DashboardFreeSimBanner
      isPrepaid
      navigation={navigation}
      aemContent={{ actions: [{ url, title: 'go' }] }}
    />
  ));
  await fireEvent.press(screen.getByRole('button', { name: 'go' }));
  expect(led).toEqual(expected);
});

test('the free-SIM banner puts the first offer of its link into the cart, or says that it can’t', async () => {
  const { store } = await showFor('grace', () => (
    <DashboardFreeSimBanner
      navigation={navigation}
      aemContent={{ actions: [{ url: '/en/plan.html?id=110015,110030&from=app', title: 'buy' }] }}
    />
  ));
  await giveFault({ match: '/vertrag.offer.json', kind: 'error', times: 1 });
  await fireEvent.press(screen.getByRole('button', { name: 'buy' }));
  await waitFor(() => expect(toast.current()).toBeDefined());
  await fireEvent.press(screen.getByRole('button', { name: 'buy' }));
  await waitFor(() =>
    expect(store.getState().apiPurchase.cart.data).toMatchObject({ items: [{ product: { sku: '110015' } }] }),
  );
});

test('the banner on overdue bills names the numbers as people write them', async () => {
  const { store } = await showFor('bram', (page) => (
    <DunningBanner
      aemContent={page['tuvora/components/dashboard/dunningbanner']}
      dunningMsisdnList={['31612345001', '31612345002', '31612345003']}
      navigation={navigation}
    />
  ));
  store.dispatch(updateUser({}));
  screen.getByText('There’s an unpaid bill for 0612345001,0612345002 and 0612345003.');
  await fireEvent.press(screen.getByRole('button'));
  expect(led).toEqual([['payment_history', '/en/roveriri/payment-history.html']]);
});

test('the reward tile leads on by its button, and by its picture where the content allows it', async () => {
  const events = jest.spyOn(analyticsSink, 'logEvent');
  const tile = (cta: object, clickable: boolean) => (
    <RewardRightImage
      navigation={navigation}
      aemContent={{ title: { text: 'For you' }, cta, image: { mobile: '/gift.png', clickable } }}
    />
  );
  await showFor('emma', () => tile({ appNavigationType: 'rewards', appLink: '/en/gift.html' }, true));
  await fireEvent.press(screen.getByRole('link', { name: 'For you' }));
  expect(led).toEqual([['rewards', '/en/gift.html']]);
  expect(events).toHaveBeenCalledWith(
    'reward_dashboard_component',
    expect.objectContaining({ click_element: '/en/gift.html' }),
  );

  led.length = 0;
  await showFor('emma', () => tile({ text: 'go', appLink: '/en/gift.html' }, false));
  await fireEvent.press(screen.getByRole('button', { name: 'go' }));
  expect([led, screen.queryByRole('link')]).toEqual([[], null]);
});

test('a version that no longer works leads to the store, and stays covered', async () => {
  ConfigManager.getInstance().setContent({ 'app-download-links': { android: 'market://tuvora' } });
  await showFor('emma', () => <HardUpdateModal isVisible />);
  await fireEvent.press(screen.getByRole('button', { name: 'Update Now' }));
  expect(led).toEqual(['market://tuvora']);
  expect(screen.getByText('New update available!')).toBeOnTheScreen();
});
