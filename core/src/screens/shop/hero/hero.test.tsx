import { navigation, show } from '@test/show';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import { followLink } from '@/common/slots';
import type { OfferDetail } from '@/content/offerDetails';
import { HeroBanner } from './HeroBanner';
import { HeroProductBanner } from './HeroProductBanner';
import { PlanBenefits } from './PlanBenefits';
import { PromoBubbles } from './PromoBubbles';

beforeEach(() => inCountry('GB'));

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

describe('the hero offer', () => {
  const plan: OfferDetail = {
    id: '110030',
    cost: '10',
    allowanceList: [{ unit: 'MB', formatedValue: '30GB' }],
  };
  const showHero = (product: OfferDetail, onBuyPress = jest.fn()) =>
    show(
      <HeroProductBanner
        aemContent={{ product, cta: { text: 'Get it' } }}
        identifier=""
        navigation={navigation}
        onBuyPress={onBuyPress}
      />,
    );
  const struck = { textDecorationLine: 'line-through' } as const;

  test('strikes through what a promotion replaces', async () => {
    await showHero({ ...plan, appPromotionPrice: '5', appPromotionData: '60GB' });
    for (const text of ['£10', '30GB']) expect(screen.getByText(text)).toHaveStyle(struck);
    for (const text of ['£5', '60GB']) expect(screen.getByText(text)).not.toHaveStyle(struck);
  });

  test('without a promotion costs its price, and lists three extras', async () => {
    const additionalOffersWithToolTipInfo = [1, 2, 3, 4].map((number) => ({ allowance: `Extra ${number}` }));
    await showHero({ ...plan, additionalOffersWithToolTipInfo });
    for (const text of ['£10', '30GB']) expect(screen.getByText(text)).not.toHaveStyle(struck);
    expect(screen.queryByText('£0')).toBeNull();
    expect(screen.getAllByText(/^Extra/)).toHaveLength(3);
  });

  test('proposes the offer that it is paired with', async () => {
    const onBuyPress = jest.fn();
    const alternateProduct = { id: '110060' };
    const labels = { originalPlanCtaLabel: 'Keep', alternatePlanCtaLabel: 'Take more' };
    await showHero({ ...plan, alternateOfferFragmentBean: { alternateProduct, ...labels } }, onBuyPress);
    await press('Get it');
    await press('Take more');
    await waitFor(() => expect(onBuyPress.mock.calls).toEqual([[alternateProduct]]));
  });
});

test('of the benefits at most one subject is open after a press, until the content is another', async () => {
  const content = () => ({
    categories: ['A', 'B', 'C'].map((name) => ({
      categoryTitle: name,
      defaultCategory: name !== 'C',
      categoryDetails: [{ heading: `In ${name}` }],
    })),
  });
  const open = () => screen.queryAllByText(/^In /).map(({ props }) => props.children);
  const { rerender } = await show(<PlanBenefits planBenefitsData={content()} navigation={navigation} />);
  expect(open()).toEqual(['In A', 'In B']);
  await press('C');
  expect(open()).toEqual(['In C']);
  await press('C');
  expect(open()).toEqual([]);
  await rerender(<PlanBenefits planBenefitsData={content()} navigation={navigation} />);
  expect(open()).toEqual(['In A', 'In B']);
});

const bubble = (name: string, mobile = 'expand') => ({
  title: name,
  preTitle: { text: `Before ${name}` },
  items: [`In ${name}`],
  version: { mobile },
});

test.each([
  ['two', { main: bubble('main'), secondary: bubble('other') }, ['other', 'main', 'In main']],
  ['a closed main one', { main: bubble('main', 'collapse') }, ['main']],
  ['the secondary one alone', { main: {}, secondary: bubble('other') }, ['Before other', 'other']],
])('bubbles: %s', async (_, data, texts) => {
  await show(<PromoBubbles data={data} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});

test('the picture of the banner follows its first link', async () => {
  const follow = jest.fn();
  followLink.fill(follow);
  const ctas = [{ link: '/en/prepaid.html', appNavigationLink: 'prepaid' }, { link: '/en/help.html' }];
  await show(<HeroBanner data={{ sections: [{ textSection: { ctas } }] }} />);
  await press('Hero banner');
  expect(follow.mock.calls).toEqual([['/en/prepaid.html', { appNavigationLink: 'prepaid' }]]);
});
