import { add } from '@test/checkout';
import { goBack, goTo, openScreen, untilAnswered, type Visitor } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { fireEvent, screen } from '@testing-library/react-native';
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

const renewal = { isRetentionConfigurator: true, url: '/en/retention/retention-configurator.html' };
const marked = () => screen.getAllByRole('radio', { checked: true }).map((radio) => radio.props.testID);

test.each<[Visitor, RouteName, object | undefined, string]>([
  ['finn', PostPaidScreen, renewal, '121050'],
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

test.each<[Visitor, RouteName, object | undefined, string[], string[]]>([
  ['lotte', PostPaidScreenNL, undefined, ['1 month', '512 MB'], ['16 GB', '1 year']],
  ['bram', PostPaidScreenNL, renewal, ['1 year', '512 MB'], ['32 GB', '2 years']],
  ['finn', PostPaidScreen, renewal, ['24 months', '25 GB'], ['1 month', '50 GB', '24 months']],
])('%s comes back to %s, presses another plan, and keeps it with another length', async (...row) => {
  const [visitor, configurator, params, before, after] = row;
  const press = async (label: string) =>
    fireEvent.press(await screen.findByRole('radio', { name: new RegExp(`^${label}`) }));
  await openScreen<RouteName>(visitor, configurator, params);
  for (const label of before) await press(label);
  await goTo(ScreenMap.TermsPrivacyScreen, { item: 'Terms' });
  await goBack();
  for (const label of after) await press(label);
  const plan = after.find((label) => label.endsWith('GB'));
  expect(await screen.findByRole('radio', { name: new RegExp(`^${plan}`) })).toBeChecked();
});
