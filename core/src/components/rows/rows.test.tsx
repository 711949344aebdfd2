import { show } from '@test/show';
import { createAppStore } from '@test/store';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { ProductInfoHeader } from './ProductInfoHeader';
import { ShowMoreText } from './ShowMoreText';
import { TextApart, type TextApartProps } from './TextApart';
import { TitleWithSelectionText } from './TitleWithSelectionText';

beforeEach(() => void jest.spyOn(analyticsSink, 'logEvent').mockResolvedValue(undefined));

/** What stands there, read from left to right. */
const texts = () => {
  const inner = (node: unknown): string =>
    typeof node === 'string'
      ? node
      : ((node as { children?: unknown[] })?.children ?? []).map(inner).join('');
  return screen.container.queryAll((node) => node.type === 'Text' && node.parent?.type !== 'Text').map(inner);
};

it.each<[string, TextApartProps, string[]]>([
  ['a price', { rightText: '£10' }, ['Plan', '£10']],
  ['an icon before a price', { rightText: '£10', rightIcon: <Text>icon</Text> }, ['Plan', 'icon']],
  [
    'a new price before an icon',
    { rightText: '£10', rightTextDiscount: '£5', rightIcon: <Text>icon</Text> },
    ['Plan', '£10 £5'],
  ],
  [
    'a promotion within the title',
    { promoText: '-50 %', promotionalDataTitle: '+5 GB', description: '<b>x</b>', isDescriptionHtml: true },
    ['Plan +5 GB', '-50 %', '<b>x</b>', ''],
  ],
  ['a title of its own', { promotionalDataTitle: '+5 GB' }, ['Plan', '+5 GB', '']],
  ['no fee without a text', { oneTimeActivationPrice: '£1' }, ['Plan', '']],
  ['a fee', { oneTimeActivationText: 'Once', oneTimeActivationPrice: '£1' }, ['Plan', '', 'Once', '£1']],
])('a row of two sides shows %s', async (_, inputs, shown) => {
  await show(<TextApart leftText="Plan" {...inputs} />);
  expect(texts()).toEqual(shown);
});

it('a heading has a link only when it leads somewhere', async () => {
  const opened = jest.fn();
  const heading = (onLinkPress?: () => void) => (
    <ProductInfoHeader title="Plans" iconInfo linkText="Compare" onLinkPress={onLinkPress} />
  );
  await show(heading());
  expect(screen.queryByRole('button', { name: 'Compare' })).toBeNull();
  await show(heading(opened));
  await fireEvent.press(screen.getByRole('button', { name: 'Compare' }));
  await fireEvent.press(screen.getByRole('button', { name: 'More information' }));
  expect(opened).toHaveBeenCalledTimes(2);
});

it.each([
  ['07700900101', 'Mine'],
  ['07700900102', undefined],
  ['0', undefined],
  ['', undefined],
])('the box of %p shows the nickname %p', async (number, nickname) => {
  const store = createAppStore();
  const msisdnDetails = [
    { msisdn: '447700900102', nickname: '' },
    { msisdn: '447700900101', nickname: 'Mine' },
    { msisdn: '447700900101', nickname: 'Second' },
  ];
  store.dispatch({
    type: 'GET_MULTI_MSISDN_DETAILS_SUCCESS',
    payload: { data: { getMultiMsisdnDetails: { msisdnDetails } } },
  });
  await show(<TitleWithSelectionText text={number} />, store);
  expect(texts()).toEqual(nickname ? [number, nickname] : [number]);
});

it('a long text opens and closes, a short one does not', async () => {
  const told: boolean[] = [];
  await show(<ShowMoreText onShowMoreStatusChange={(isOpen) => told.push(isOpen)}>Small print</ShowMoreText>);
  const layout = (height: number) => ({ nativeEvent: { layout: { height } } });
  const [text, whole] = screen.getAllByText('Small print', { includeHiddenElements: true });
  await fireEvent(text!, 'layout', layout(42));
  await fireEvent(whole!, 'layout', layout(42));
  expect(screen.queryByRole('button')).toBeNull();

  await fireEvent(whole!, 'layout', layout(84));
  await fireEvent.press(screen.getByRole('button', { name: 'show more' }));
  expect(screen.getByText('Small print').props.numberOfLines).toBeUndefined();
  await fireEvent.press(screen.getByRole('button', { name: 'show less' }));
  expect([told, screen.getAllByText('Small print')[0]?.props.numberOfLines]).toEqual([[true, false], 3]);
});
