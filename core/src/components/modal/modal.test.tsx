import { show } from '@test/show';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Platform, Text } from 'react-native';
import { startConsent } from '@/analytics/consentStart';
import { changeLanguage } from '@/common/locales/language';
import { consentManager } from '@/platform/vendors/consentManager';
import { Dialog } from './Dialog';
import { Modal } from './Modal';
import { Sheet } from './Sheet';

beforeEach(() => changeLanguage('en'));
afterEach(() => jest.restoreAllMocks());

const layer = (name: string) => screen.getByLabelText(name);
const waysOut = {
  cross: () => fireEvent.press(screen.getByRole('button', { name: 'CLOSE' })),
  backdrop: () => fireEvent.press(screen.getByTestId('modalBackdrop')),
  back: () => fireEvent(screen.container.queryAll(({ type }) => type === 'Modal')[0]!, 'requestClose'),
  gesture: () => fireEvent(layer('Top up'), 'accessibilityEscape'),
  readerButton: () => fireEvent(screen.getByRole('button', { name: 'Dismiss' }), 'accessibilityAction'),
};

test.each([
  ['a sheet', Sheet, false, ['cross', 'backdrop', 'back', 'gesture', 'readerButton']],
  ['a dialog with a form', Dialog, true, ['cross', 'back', 'gesture', 'readerButton']],
])('the ways out of %s', async (_, Frame, isForm, expected) => {
  const closed = jest.fn();
  await show(<Frame isVisible title="Top up" ignoresBackdrop={isForm} onClose={closed} />);
  const closing = [];
  for (const [name, take] of Object.entries(waysOut)) {
    closed.mockClear();
    await take();
    if (closed.mock.calls.length === 1) closing.push(name);
  }
  expect(closing).toEqual(expected);
});

test('a screen reader can leave a pop-up that fingers cannot, unless nobody may', async () => {
  const closed = jest.fn();
  const held = { name: '<b>Top up</b>', isVisible: true, onBackdropPress: null, onBackButtonPress: null };
  const { rerender } = await render(<Modal {...held} onClose={closed} />);
  await waysOut.backdrop();
  await waysOut.back();
  expect(closed).not.toHaveBeenCalled();
  await waysOut.gesture();
  expect(closed).toHaveBeenCalledTimes(1);
  await rerender(<Modal {...held} onClose={null} />);
  expect(screen.queryByRole('button')).toBeNull();
});

const dismissed = jest.fn();
const Steps = ({ step }: { step: 'Question' | 'Result' }) => (
  <>
    <Modal name="Result" isVisible={step === 'Result'} onClose={null} />
    <Modal name="Question" isVisible={step === 'Question'} onClose={null} onDismiss={dismissed} />
  </>
);

describe('one pop-up after another', () => {
  beforeEach(() => dismissed.mockClear());

  test('on an iPhone both the second and `onDismiss` wait until the system has taken the first away', async () => {
    jest.replaceProperty(Platform, 'OS', 'ios');
    const focused = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
    const { rerender } = await render(<Steps step="Question" />);
    const { onShow, onDismiss } = layer('Question').parent?.props ?? {};
    await act(async () => onShow());
    expect(focused).toHaveBeenCalledWith(expect.anything(), 'focus');

    await rerender(<Steps step="Result" />);
    await waitFor(() => expect(screen.queryByLabelText('Question')).not.toBeOnTheScreen());
    expect(screen.queryByLabelText('Result')).not.toBeOnTheScreen();
    expect(dismissed).not.toHaveBeenCalled();
    await act(async () => onDismiss());
    await screen.findByLabelText('Result');
    expect(dismissed).toHaveBeenCalledTimes(1);
  });

  test('a closing is reported although its caller goes meanwhile, and holds nobody back', async () => {
    const { rerender } = await render(<Steps step="Question" />);
    await rerender(<Steps step="Result" />);
    await rerender(<Modal name="Other" isVisible onClose={null} />);
    await screen.findByLabelText('Other');
    expect(dismissed).toHaveBeenCalledTimes(1);
  });
});

test('a pop-up gives way to the question for consent, and comes back after the answer', async () => {
  const closed = jest.fn();
  await render(
    <Modal name="Offer" isVisible onClose={closed} onDismiss={closed}>
      <Text>An offer</Text>
    </Modal>,
  );
  screen.getByText('An offer');
  await act(startConsent);
  expect(screen.queryByText('An offer')).toBeNull();
  await act(async () => consentManager.saveConsent('bannerRejectAll'));
  screen.getByText('An offer');
  expect(closed).not.toHaveBeenCalled();
});
