/*
 * Takes changes to running plans through the tests of `testMoney`: renewal, automatic top-up,
 * another plan, an extra, an add-on that ends. A row opens a page, walks up to its last press with
 * `reachLast`, and names the request, the lines the sandbox must then hold and the text of thanks.
 * After a failure `reachLast(true)` starts from the page where the customer stands. Rows that can
 * tell that the change went through after all answer undefined there, and nothing more is pressed.
 */
import { openScreen, untilAnswered } from '@test/openScreen';
import { signInAs } from '@test/phone';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import { API } from '@/gateway/graphql/API';
import { CHANGE_PLAN } from '@/gateway/graphql/documents/plans';
import { ScreenMap } from '@/navigation/routes';
import { hasReached, press, pressOf, tickAll } from './steps';
import { testMoney } from './troubles';

/* Plans that renew, change and wait. */

const {
  ActivePlansScreen,
  DashboardScreen,
  PaymentConfirmationScreen,
  PostPaidScreen,
  PostPaidScreenNL,
  RetentionPromoScreen,
} = ScreenMap;
const RENEWAL = /setPlanAutoRenew/;
const SAVED = /Your plan is up to date\./;

/** The switch, which needs no other press where it shows that a change went through although its reply was lost. */
async function renewalPress(isRetry: boolean, isOn = false) {
  const name = /^Renew automatically/;
  // `isOn` is the state before the press. Switching on looks for a switch that is off: after a
  // lost reply it is on already, none is found, and there is nothing to press.
  if (isRetry && !screen.queryByRole('switch', { name, checked: isOn })) return undefined;
  return pressOf(name, 'switch');
}

/** The dashboard shows it also where the reply to the change was lost. */
const isTopUpOn = () => Boolean(screen.queryByRole('button', { name: 'Change' }));

testMoney({
  'a renewal that is switched on': {
    open: () => openScreen('louis', ActivePlansScreen),
    reachLast: renewalPress,
    request: RENEWAL,
    order: ['33639980002 renews 140030'],
    thanks: SAVED,
  },
  'a renewal that is switched off': {
    open: () => openScreen('emma', ActivePlansScreen),
    // The switch opens a question, and its Yes sends the request. Where the switch is off already,
    // `switchOff` is undefined, so both the press and the question are skipped.
    async reachLast(isRetry) {
      const switchOff = await renewalPress(isRetry, true);
      await switchOff?.();
      return switchOff && pressOf('Yes');
    },
    request: RENEWAL,
    order: ['- 447700900101 renews 110030'],
    thanks: SAVED,
  },
  'a renewal that is switched on from the dashboard': {
    open: () => openScreen('louis', DashboardScreen),
    reachLast: renewalPress,
    request: RENEWAL,
    order: ['33639980002 renews 140030'],
    thanks: /^Renews on/,
  },
  'a renewal with a promotion': {
    open: () => openScreen('mia', RetentionPromoScreen),
    async reachLast(isRetry) {
      // The switch is turned on the first try alone: another press would turn it off again before
      // the answer is repeated.
      if (!isRetry) await press(/renew automatically/, 'switch');
      return pressOf(/Yes, please/i);
    },
    request: RENEWAL,
    order: ['4915510010003 renews 120015'],
    thanks: /off for 3 renewals of/,
  },
  'automatic top-up that is switched on': {
    open: () => openScreen('louis', DashboardScreen),
    async reachLast(isRetry) {
      if (isRetry && isTopUpOn()) return undefined;
      await press(/^Automatic top-up/, 'switch');
      return pressOf(/^save$/i);
    },
    request: /updateAutoTopUp/,
    order: ['33639980002 tops up 5, at most 15'],
    thanks: /All set/,
  },
  'automatic top-up that is switched off': {
    open: () => openScreen('emma', DashboardScreen),
    async reachLast(isRetry) {
      if (isRetry && !isTopUpOn()) return undefined;
      await press('Change');
      await press(/^Automatic top-up/, 'switch');
      return pressOf(/^save$/i);
    },
    request: /updateAutoTopUp/,
    order: ['- 447700900101 tops up 10, at most 30'],
    thanks: /All set/,
  },
  'another German plan': {
    open: () => openScreen('jonas', PostPaidScreen),
    async reachLast(isRetry) {
      if (isRetry && !(await hasReached(PostPaidScreen, PaymentConfirmationScreen))) return undefined;
      // The radio is picked once, so another try counts on the choice having outlived the failure.
      // The boxes are different: `tickAll` fails where it finds none unticked, so they have to be
      // empty again.
      if (!isRetry) await press(/^50GB/, 'radio');
      await press('Change plan');
      await tickAll();
      return pressOf('Yes, change it');
    },
    request: /changePlan\b/,
    order: ['4915510010001 changes to 122050'],
    thanks: /to Smart 50 GB on the first/,
  },
  'another Dutch plan': {
    open: () => openScreen('sanne', PostPaidScreenNL, { isChangePlan: true }),
    async reachLast(isRetry) {
      if (isRetry && !(await hasReached(PostPaidScreenNL, PaymentConfirmationScreen))) return undefined;
      if (!isRetry) await press(/^32 GB/, 'radio');
      await press('Change');
      await tickAll();
      return pressOf('Yes, change it');
    },
    request: /changePlan\b/,
    order: ['31612345001 changes to 134032'],
    thanks: /Sim Only 32 GB/,
  },
  'a change of plan that is taken back': {
    // The change is made before the dashboard opens, so it counts among what the sandbox holds at
    // the start. Taking it back therefore shows as a line that has gone: `- 4915510010001 changes
    // to 122050`.
    async open() {
      await signInAs('jonas');
      await API.post(CHANGE_PLAN, { msisdn: '4915510010001', existingPlan: 122025, newPlan: 122050 });
      await openScreen('jonas', DashboardScreen);
    },
    async reachLast(isRetry) {
      // The page shows it also where the reply was lost.
      if (isRetry && !screen.queryByText('Undo it')) return undefined;
      // On another try the question is still open with its boxes ticked, and `tickAll` would wait
      // in vain for an empty one.
      if (!isRetry) {
        await press('Undo it');
        await tickAll();
      }
      const button = await screen.findByTestId(TEST_IDS.DASHBOARD_MYPLANS_BUTTON_CHANGEPLAN_CONFIRM);
      return () => fireEvent.press(button);
    },
    request: /cancelPlanChangeRequest/,
    order: ['- 4915510010001 changes to 122050'],
    thanks: /^Change plan$/,
  },
  'a Dutch extra': {
    open: () => openScreen('sanne', DashboardScreen),
    async reachLast() {
      await press('Double speed', 'switch');
      return pressOf('Yes');
    },
    request: /changeExtraBoltonsStatus/,
    order: ['31612345001 extra 136002 on', '- 31612345001 extra 136002 off'],
    thanks: /^It’s on/,
  },
  'a plan that waits for the end of the running one': {
    open: () => openScreen('paul', ScreenMap.ProductsScreen, { OfferUrl: '/en/prepaid.html' }),
    async reachLast() {
      await fireEvent.press(await screen.findByTestId(`${TEST_IDS.BUYPLAN_BUTTON_BUYNOW}120015`));
      // `queryByText` looks once and doesn't wait, so the answer has to be in first. Otherwise the
      // refusal could be missed after a lost reply, and the steps would go on as if no plan waited
      // yet.
      await untilAnswered();
      // A second plan can't wait, too.
      if (screen.queryByText('This change isn’t possible yet')) return undefined;
      await tickAll();
      const button = await screen.findByTestId(TEST_IDS.CONFIRMATION_BUTTON_CONFIRM);
      return () => fireEvent.press(button);
    },
    request: /queuePlan/,
    order: ['4915510010007 then 120015', '4915510010007 paid 9.99 for Prepaid M'],
    thanks: /^Your next plan is ready/,
  },
  'the end of an add-on': {
    open: () => openScreen('jonas', ActivePlansScreen),
    async reachLast() {
      // The question of an earlier try has the same button, until it has gone.
      await waitFor(() => expect(screen.queryByText('End this add-on?')).toBeNull());
      await fireEvent.press((await screen.findAllByRole('button', { name: 'End it' }))[0]!);
      // `pressOf` takes the last button of that name, which is the one in the question once it is
      // open. Without this wait it could be the button of an add-on on the page.
      await screen.findByText('End this add-on?');
      return pressOf('End it');
    },
    request: /changeExtraBoltonsStatus/,
    order: ['4915510010001 extra 126000 ending', '- 4915510010001 extra 126000 on'],
    thanks: /^This ends on/,
  },
});
