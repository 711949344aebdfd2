import { add } from '@test/checkout';
import { goBack, goTo, openScreen, untilAnswered, type Visitor } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { screen } from '@testing-library/react-native';
import type { RouteName } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';

const { FilledPersonalDetailsScreen, PostPaidPersonalDetailsScreen, PostPaidScreen, PostPaidScreenNL } =
  ScreenMap;

const fees = { yourOrderOneTimeActivationFeeValue: '33,33 €', activationFeeValue: 3333 };
const changePages = (more?: object) =>
  giveFault({ match: '.model.json', kind: 'changed', values: { ...fees, ...more } });

test.each<[Visitor, RouteName]>([
  ['greta', PostPaidPersonalDetailsScreen],
  [{ guestIn: 'DE' }, PostPaidPersonalDetailsScreen],
  ['mia', FilledPersonalDetailsScreen],
])('%j opens %s again, and it names the fee of now', async (visitor, form) => {
  await openScreen<RouteName>(visitor, form, undefined, { before: () => add('121025') });
  await screen.findAllByText('9,99€');
  await goBack();
  await changePages();
  await goTo<RouteName>(form);
  await screen.findAllByText('33,33€');
});

const marked = () => screen.getAllByRole('radio', { checked: true }).map((radio) => radio.props.testID);

test.each<[Visitor, RouteName, object | undefined, string]>([
  ['finn', PostPaidScreen, { isRetentionConfigurator: true }, '121050'],
  ['lotte', PostPaidScreenNL, undefined, '134064'],
])('%s comes back to %s, and finds the fee of now, and the same plan', async (...row) => {
  const [visitor, configurator, params, popularPlan] = row;
  await openScreen<RouteName>(visitor, configurator, params);
  await untilAnswered();
  expect(screen.queryByText(/33,33/)).toBeNull();
  const left = marked();
  await goTo(ScreenMap.TermsPrivacyScreen, { item: 'Terms' });
  await changePages({ popularPlan });
  await goBack();
  await screen.findAllByText(/^(€33,33|33,33€)$/);
  expect(marked()).toEqual(left);
});
