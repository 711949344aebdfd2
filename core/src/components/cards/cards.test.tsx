/*
 * Renders the result card, the message card, the error banner and the plan notice, presses what
 * they show, and checks the texts, callbacks and analytics events that follow. One spy on the
 * analytics sink serves the whole suite and is emptied before each test, so a count or a last
 * event belongs to the test at hand. The message card's tests run on fake timers, while the others
 * keep real ones, as one of them waits for content to load into the store.
 */
import { show } from '@test/show';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { inCountry } from '@/common/config/fixtures';
import { ConfigManager } from '@/common/remote/ConfigManager';
import { dispatch, getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import * as links from '@/platform/links';
import { toast } from '@/platform/screen/toast';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { ClosableMessageCard } from './ClosableMessageCard';
import { MessageCard } from './MessageCard';
import { OutlineInfo } from './OutlineInfo';
import { SuccessCard, type SuccessCardProps } from './success/SuccessCard';

/**
 * The replacement resolves at once and keeps events from reaching the real sink. Clearing the mock
 * later forgets its calls but not this resolved value.
 */
const events = jest.spyOn(analyticsSink, 'logEvent').mockResolvedValue(undefined);
/**
 * Gives the arguments of the newest call, the event's name first and its parameters second. With
 * no call yet it gives undefined, and the match against it fails.
 */
const lastEvent = () => events.mock.calls.at(-1) as Dynamic[];

// Runs before the tests of each group as well, so "not called" and the indexes of calls count from
// zero, and each test starts in the same country.
beforeEach(() => {
  events.mockClear();
  inCountry('GB');
});

/**
 * The lookup throws when no text or more than one matches, so a press also proves that the label
 * is on screen exactly once.
 */
const press = (label: string) => fireEvent.press(screen.getByText(label));

/**
 * The label comes from the iOS branch and the placeholder from the Android one. The password test
 * finds its field by the placeholder.
 */
const texts = {
  securitySettings: {
    iosFaceIDEnabled: { biometricAuthPasswordLabel: 'Password' },
    androidBiometricEnabled: { biometricAuthPasswordPlaceHolder: 'Type it here' },
  },
};

/** Takes no password. */
function PasswordDialog({ onTry }: { onTry(password: string): void }) {
  // The message lives in the parent and goes down with its setter, so the card itself can clear it
  // when the password is edited.
  const [message, setMessage] = useState('');
  return (
    <SuccessCard
      biometricEnableMode
      biometricType="FaceID"
      aemContent={texts}
      errMsgPassword={message}
      setErrMsgPassword={setMessage}
      onBiometricEnablePress={(password) => {
        // Each try is recorded before the message is set, and the message is the same whatever was
        // typed.
        onTry(password);
        setMessage('Not your password');
      }}
    />
  );
}

describe('the result card', () => {
  const nothing = () => undefined;
  const showCard = (inputs: SuccessCardProps) => show(<SuccessCard {...inputs} />);

  // Each row pairs inputs with the test IDs expected in screen order. An info of one space still
  // shows, as it is only checked for being non-empty. An empty descriptionTextWithLink hides the
  // link line, while a missing one leaves it. The fourth row has a flag and a title but no
  // callbacks, so neither button appears.
  it.each<[SuccessCardProps, string[]]>([
    [{ title: '  ', info: ' ' }, ['successCardLabelDescInfo1']],
    [{ linkData: 'Again', descriptionTextWithLink: '' }, []],
    [{ linkData: 'Again' }, ['successCardLabelDescLinkText', 'successCardLabelDescLink']],
    [{ showNavigationButton: true, secondaryNavigationButtonTitle: 'Help' }, []],
    [
      { htmlText: '<p>Hello</p>', skipNowText: 'Later' },
      ['successCardLabelDescInfo2', 'successCardLabelSkip'],
    ],
  ])('given %j, shows what has words and what can be pressed', async (inputs, parts) => {
    await showCard(inputs);
    // The pattern takes description, skip and button IDs only, so a title or an icon doesn't enter
    // the comparison.
    expect(
      screen.queryAllByTestId(/^successCard(Label(Desc|Skip)|But)/).map(({ props }) => props.testID),
    ).toEqual(parts);
  });

  it('offers to pay again before anything else, in the words of the content', async () => {
    const pressed: string[] = [];
    await showCard({
      orderId: 'PAYMENT_UNSUCCESSFUL',
      icon: <Text>my icon</Text>,
      // Both callbacks write to one array, which proves the order of the presses as well as their
      // number.
      onPressTryAgainButton: () => pressed.push('again'),
      showNavigationButton: true,
      onPressNavigationButton: () => pressed.push('on'),
    });
    // A failed payment shows its cross even where the caller passes an icon.
    expect(screen.queryByText('my icon')).toBeNull();
    await press('Try again');
    await press('GO TO DASHBOARD');
    expect(pressed).toEqual(['again', 'on']);

    // Until the content is loaded the button has the translated "Try again". Afterwards it takes
    // its label from the content, and the card must follow without being rendered anew by the
    // test.
    await act(() => void dispatch(fetchConfigContentRequest()));
    // The expectation inside throws while the messages are missing, which makes waitFor try again
    // until they are in the store.
    const { paymentFailButtonText } = await waitFor(() => {
      const { paymentMessages } = (getState() as Dynamic).aemOffers.configJs.data;
      expect(paymentMessages).toBeDefined();
      return paymentMessages;
    });
    await press(paymentFailButtonText);
    expect(pressed).toEqual(['again', 'on', 'again']);
  });

  it('reports presses as the journey that it ends has them', async () => {
    const buttons = {
      showNavigationButton: true,
      navigationButtonTitle: 'back',
      onPressNavigationButton: nothing,
      secondaryNavigationButtonTitle: 'contact us',
      onPressSecondaryNavButton: nothing,
      secondaryNavCtaClickScreen: 'CONTACTUS',
    };
    // The title is given as "back" and found as "Back", because the button capitalizes its label.
    // This order ID switches the press to a button_click event with its own element and screen.
    const { rerender } = await showCard({ ...buttons, orderId: 'BLOCKSIM' });
    await press('Back');
    expect(lastEvent()).toMatchObject([
      'button_click',
      { click_element: 'SUCCESS_SIM_BLOCK_BACK_TO_MANAGE_SIM', click_screen: 'MANAGEYOURSIMSCREEN' },
    ]);
    // The screen in the event is the one that the caller passed as secondaryNavCtaClickScreen.
    await press('Contact us');
    expect(lastEvent()).toMatchObject(['button_click', { click_screen: 'CONTACTUS' }]);
    // With an ordinary order number the same button reports a link_click that names the dashboard.
    await rerender(<SuccessCard {...buttons} orderId="4711" />);
    await press('Back');
    expect(lastEvent()).toMatchObject(['link_click', { click_element: 'DASHBOARDSCREEN' }]);
  });

  it('asks for the password until it is right', async () => {
    const tried: string[] = [];
    await show(<PasswordDialog onTry={(password) => tried.push(password)} />);
    const field = screen.getByPlaceholderText('Type it here');
    // Confirming an empty field must not reach the caller, so the list of tries starts with "abc".
    await press('Confirm');
    await fireEvent.changeText(field, 'abc');
    await press('Confirm');
    // Confirming "abc" again while the message stands is not a second try. Editing the field to
    // "abcd" clears the message and lets the next press through, which leaves two tries for four
    // presses.
    await press('Confirm');
    expect(screen.getByText('Not your password')).toBeOnTheScreen();
    await fireEvent.changeText(field, 'abcd');
    expect(screen.queryByText('Not your password')).toBeNull();
    await press('Confirm');
    expect(tried).toEqual(['abc', 'abcd']);
  });
});

describe('the message card', () => {
  // The timers must be fake before the card mounts and starts its own. Real ones come back
  // afterwards for tests that wait.
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());
  // Wrapped in act so that state set by a timer is rendered before the next expectation.
  const pass = (ms: number) => act(() => void jest.advanceTimersByTime(ms));

  it('goes after its time and tells so once, unless it has to stay or is gone already', async () => {
    const gone = jest.fn();
    const card = (inputs = {}) => (
      <MessageCard cardType="success" messageText="Done" onHideMessageCardCallback={gone} {...inputs} />
    );
    await show(card());
    // At 3900 ms the card is still there and at 5100 ms it has gone, so its time ends somewhere
    // between the two.
    await pass(3900);
    expect(gone).not.toHaveBeenCalled();
    await pass(1200);
    expect(gone).toHaveBeenCalledTimes(1);

    // With stickMessage false the card stays: 20 seconds add no call to the one counted above.
    await show(card({ stickMessage: false }));
    await pass(20_000);
    // Unmounting at 3900 ms, before the time is up, must cancel the callback, so the count is
    // still one at the end.
    const { unmount } = await show(card());
    await pass(3900);
    await unmount();
    await pass(20_000);
    expect(gone).toHaveBeenCalledTimes(1);
  });

  it('opens the store where it offers an update, or says that it can’t', async () => {
    const opened = jest.spyOn(links, 'openLink').mockResolvedValue(true);
    const told = jest.spyOn(toast, 'show').mockReturnValue(undefined);
    await show(<MessageCard cardType="info" messageText="Update" softUpdate stickMessage={false} />);
    await fireEvent.press(screen.getByText('Update'));
    // Without a store link in the content, the press shows a toast and opens nothing.
    expect([opened.mock.calls.length, told.mock.calls.length]).toEqual([0, 1]);
    // The manager is a shared instance, so the press that finds no link has to come before this.
    // The next press opens the link and adds no second toast.
    ConfigManager.getInstance().setContent({ 'app-download-links': { android: 'market://tuvora' } });
    await fireEvent.press(screen.getByText('Update'));
    expect(opened).toHaveBeenCalledWith('market://tuvora');
    expect(told).toHaveBeenCalledTimes(1);
  });
});

it('an error on a banner is reported once for each message', async () => {
  const { rerender } = await show(<ClosableMessageCard errorType="429" />);
  // An error type without a text has nothing to report yet.
  expect(events).not.toHaveBeenCalled();
  await rerender(<ClosableMessageCard errorType="429" messageText="Wait" />);
  // Only the type changes here and the text stays "Wait", which must not be reported again. The
  // new text after it is, with the type of that moment, so three rerenders give two events.
  await rerender(<ClosableMessageCard errorType="430" messageText="Wait" />);
  await rerender(<ClosableMessageCard errorType="430" messageText="Wait longer" />);
  const errors = events.mock.calls.map(([name, { error_type, click_text }]: Dynamic) => [
    name,
    error_type,
    click_text,
  ]);
  expect(errors).toEqual([
    ['error_popup', '429', 'Wait'],
    ['error_popup', '430', 'Wait longer'],
  ]);
});

it('a notice names the plan that waits, and leads to it', async () => {
  const pressed = jest.fn();
  await show(
    <OutlineInfo
      queuePlanDisclaimer="<p>Next: <u>some <b>plan</b></u>.</p>"
      queuedPlanName="Data < 5 GB & more"
      onLinkClicked={pressed}
    />,
  );
  // The words inside the underlined part give way to the plan's name, including those in the
  // nested bold tag.
  expect(screen.queryByText(/plan/)).toBeNull();
  // The name contains "<" and "&", which must come through the HTML as plain characters and not be
  // read as markup.
  await fireEvent.press(screen.getByText('Data < 5 GB & more'));
  expect(pressed).toHaveBeenCalledTimes(1);
});
