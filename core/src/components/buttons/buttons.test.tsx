import { show } from '@test/show';
import { createAppStore } from '@test/store';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { inCountry } from '@/common/config/fixtures';
import { aemOffersActions } from '@/content/aemOffers';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { Button, type ButtonProps } from './Button';
import { TextIconButton } from './TextIconButton';

const events = jest.spyOn(analyticsSink, 'logEvent').mockResolvedValue(undefined);

beforeEach(() => {
  inCountry('GB');
  events.mockClear();
});

/** @param reskinConfigs What the content says of the refreshed look; without it the look is the classic one. */
async function showButtons(button: ReactElement, reskinConfigs: object = { isEnabled: false }) {
  const store = createAppStore();
  const data = { ctaButtonColor: '#0000ff', applicationConfigs: { reskinConfigs } };
  store.dispatch(aemOffersActions.fetchConfigContentSuccess({ data }));
  await show(button, store);
}

it('acts, then reports what it says as a link or as a button', async () => {
  const act = jest.fn();
  const inputs = { onPress: act, accessibilityID: 'buy', clickEvent: 'CART' };
  await showButtons(
    <>
      <Button {...inputs} capitalize>
        buy now
      </Button>
      <Button {...inputs} callButtonClickEvent>
        Pay
      </Button>
      <Button onPress={act} accessibilityID="silent" />
      <Button onPress={act} disabled>
        Later
      </Button>
      <TextIconButton onPress={act} accessibilityID="edit" capitalizeText>
        edit it
      </TextIconButton>
    </>,
  );
  screen.getByText('Buy now');
  screen.getByText('Edit it');
  for (const button of screen.getAllByRole('button')) await fireEvent.press(button);
  expect(act).toHaveBeenCalledTimes(4);
  const facts = { click_element: 'CART', click_id: 'buy' };
  expect(events.mock.calls).toEqual([
    ['link_click', { click_text: 'buy now', ...facts }],
    ['button_click', { click_text: 'Pay', ...facts }],
    ['link_click', { click_text: 'edit it', click_element: '', click_id: 'edit' }],
  ]);
});

const on = { isEnabled: true };
const brand = '#db00af';

it.each<[string, Omit<ButtonProps, 'children'>, object | undefined, object]>([
  ['filled', {}, undefined, { backgroundColor: '#0000ff', borderWidth: 0 }],
  ['outlined', { outline: true, outlineColor: 'red' }, undefined, { borderColor: 'red', borderWidth: 2 }],
  [
    'filled and refreshed',
    { style: { backgroundColor: 'red' } },
    on,
    { backgroundColor: brand, borderRadius: 100 },
  ],
  [
    'coloured over the refreshed look',
    { reskinViewStyle: { backgroundColor: 'red' } },
    on,
    { backgroundColor: 'red' },
  ],
  ['disabled and refreshed', { disabled: true }, on, { opacity: 0.6 }],
  [
    'outlined in the main colour',
    { outline: true },
    { ...on, defaultButtonVariant: 'secondary' },
    { borderColor: brand },
  ],
])('is %s', async (_, inputs, reskinConfigs, look) => {
  await showButtons(<Button {...inputs}>Go</Button>, reskinConfigs);
  expect(StyleSheet.flatten(screen.getByRole('button').props.style)).toMatchObject(look);
});
