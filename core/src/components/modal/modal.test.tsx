import { show } from '@test/show';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform, Share } from 'react-native';
import { startConsent } from '@/analytics/consentStart';
import { wait } from '@/common/device/retries';
import { changeLanguage } from '@/common/locales/language';
import * as os from '@/platform/device/os';
import { saveDocument } from '@/platform/files/downloads';
import { ConsentHost } from '@/platform/vendors/ConsentHost';
import { consentManager } from '@/platform/vendors/consentManager';
import { Dialog } from './Dialog';
import { Modal } from './Modal';
import { Sheet } from './Sheet';

beforeEach(() => changeLanguage('en'));
afterEach(() => jest.restoreAllMocks());

const layer = (name: string) => screen.getByLabelText(name);
/** That of the test before may still be on its way out. */
const comingLayer = (name: string) => screen.findByLabelText(name);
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

const drawn = jest.fn();
function Offer() {
  useEffect(() => {
    drawn();
  }, []);
  return null;
}
const BillAndOffer = ({ isBillOpen }: { isBillOpen: boolean }) => (
  <>
    <Modal name="Bill" isVisible={isBillOpen} onClose={null} />
    <Modal name="Offer" isVisible onClose={null}>
      <Offer />
    </Modal>
  </>
);

let setOffered: (isOffered: boolean) => void;
function Closable() {
  const [isOffered, set] = useState(false);
  setOffered = set;
  return <Modal name="Offer" isVisible={isOffered} onClose={null} onDismiss={() => set(false)} />;
}

test('whoever opens a pop-up again the moment that it has gone finds it open', async () => {
  await render(<Closable />);
  // Within `act` there would be no such moment: React then does all its work at once.
  jest.replaceProperty(
    globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean },
    'IS_REACT_ACT_ENVIRONMENT',
    false,
  );
  const isOpen = () => Boolean(screen.queryByLabelText('Offer'));
  const pass = async (turns: number) => {
    for (let turn = 0; turn < turns; turn++) await new Promise(setImmediate);
  };
  const found = [];
  for (let moment = 0; moment < 8; moment++) {
    setOffered(true);
    await pass(50);
    setOffered(false);
    while (isOpen()) await pass(1);
    await pass(moment);
    setOffered(true);
    await pass(50);
    found.push(isOpen());
  }
  expect(found).toEqual(found.map(() => true));
});

describe('one pop-up after another', () => {
  beforeEach(() => dismissed.mockClear());

  test('on an iPhone both the second and `onDismiss` wait until the system has taken the first away', async () => {
    jest.replaceProperty(Platform, 'OS', 'ios');
    const focused = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
    const { rerender } = await render(<Steps step="Question" />);
    const { onShow, onDismiss } = (await comingLayer('Question')).parent?.props ?? {};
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

  test('an iPhone that refused one beside another is asked again when that has gone', async () => {
    jest.replaceProperty(Platform, 'OS', 'ios');
    const { rerender } = await render(<BillAndOffer isBillOpen />);
    const { onShow, onDismiss } = (await comingLayer('Bill')).parent?.props ?? {};
    await act(async () => onShow());
    expect(drawn).toHaveBeenCalledTimes(1);
    await rerender(<BillAndOffer isBillOpen={false} />);
    await waitFor(() => expect(screen.queryByLabelText('Bill')).not.toBeOnTheScreen());
    await act(async () => onDismiss());
    await waitFor(() => expect(drawn).toHaveBeenCalledTimes(2));
    expect(layer('Offer')).toBeOnTheScreen();
  });

  test('a closing is reported although its caller goes meanwhile, and holds nobody back', async () => {
    const { rerender } = await render(<Steps step="Question" />);
    await rerender(<Steps step="Result" />);
    await rerender(<Modal name="Other" isVisible onClose={null} />);
    await screen.findByLabelText('Other');
    expect(dismissed).toHaveBeenCalledTimes(1);
  });
});

test('a pop-up and the question for consent take turns: an iPhone shows one at a time', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const closed = jest.fn();
  await render(
    <>
      <ConsentHost />
      <Modal name="Offer" isVisible onClose={closed} onDismiss={closed} />
    </>,
  );
  const shown = () => ['Your privacy', 'Offer'].map((name) => Boolean(screen.queryByLabelText(name)));
  /** The old layer goes, and only then may the new one come. */
  async function changePlaces(leaving: string, change: () => unknown) {
    const { onShow, onDismiss } = (await comingLayer(leaving)).parent?.props ?? {};
    await act(async () => onShow());
    await act(async () => change());
    expect(shown()).toEqual([false, false]);
    await act(async () => onDismiss());
  }
  await changePlaces('Offer', startConsent);
  await waitFor(() => expect(shown()).toEqual([true, false]));
  await changePlaces('Your privacy', () => consentManager.saveConsent('bannerRejectAll'));
  await waitFor(() => expect(shown()).toEqual([false, true]));
  expect(closed).not.toHaveBeenCalled();
});

describe('the share sheet of an iPhone', () => {
  const save = () => saveDocument('usage.pdf', '');
  let opened: jest.SpyInstance;
  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', 'ios');
    jest.replaceProperty(os, 'phoneOS', 'ios');
    opened = jest
      .spyOn(Share, 'share')
      .mockResolvedValue({ action: Share.sharedAction, activityType: undefined });
  });

  test('waits until the system has taken a closed pop-up away, which would stay under it', async () => {
    const formats = { name: 'Formats', onClose: jest.fn() };
    const { rerender } = await render(<Modal {...formats} isVisible />);
    const { onShow, onDismiss } = (await comingLayer('Formats')).parent?.props ?? {};
    await act(async () => onShow());
    await rerender(<Modal {...formats} />);
    const saving = save();
    await act(() => wait(400));
    expect(opened).not.toHaveBeenCalled();
    await act(async () => onDismiss());
    expect(await saving).toBe(true);
  });

  test('doesn’t open on a loader, nor waits for it without end', async () => {
    await render(<Modal name="Loader" isVisible onClose={null} />);
    jest.useFakeTimers();
    const failing = expect(save()).rejects.toThrow();
    await jest.advanceTimersByTimeAsync(60_000);
    await failing;
    jest.useRealTimers();
    expect(opened).not.toHaveBeenCalled();
  });
});
