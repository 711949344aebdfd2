import { openScreen } from '@test/openScreen';
import { signInAs } from '@test/phone';
import { fireEvent, screen } from '@testing-library/react-native';
import { API } from '@/gateway/graphql/API';
import { CHANGE_PLAN } from '@/gateway/graphql/documents/plans';
import { ScreenMap } from '@/navigation/routes';
import { press, pressOf, tickAll } from './steps';
import { DBG, testMoney, type Way } from './troubles';

/* Plans that renew, change and wait. */

const { ActivePlansScreen, DashboardScreen, PostPaidScreen, PostPaidScreenNL, RetentionPromoScreen } = ScreenMap;
const RENEWAL = /setPlanAutoRenew/;
const SAVED = /Your plan is up to date\./;

const ways: Record<string, Way> = {
  'a renewal that is switched on': {
    open: () => openScreen('louis', ActivePlansScreen),
    reachLast: () => pressOf(/^Renew automatically/, 'switch'),
    request: RENEWAL,
    order: ['33639980002 renews 140030'],
    thanks: SAVED,
  },
  'a renewal that is switched off': {
    open: () => openScreen('emma', ActivePlansScreen),
    async reachLast() {
      if (!screen.queryByRole('switch', { name: /^Renew automatically/, checked: true })) return undefined;
      await press(/^Renew automatically/, 'switch');
      return pressOf('Yes');
    },
    request: RENEWAL,
    order: ['- 447700900101 renews 110030'],
    thanks: SAVED,
  },
  'a renewal that is switched on from the dashboard': {
    open: () => openScreen('louis', DashboardScreen),
    reachLast: () => pressOf(/^Renew automatically/, 'switch'),
    request: RENEWAL,
    order: ['33639980002 renews 140030'],
    thanks: /^Renews on/,
  },
  'a renewal with a promotion': {
    open: () => openScreen('mia', RetentionPromoScreen),
    async reachLast(isRetry) {
      if (!isRetry) await press(/renew by itself/, 'switch');
      return pressOf(/Yes, please/i);
    },
    request: RENEWAL,
    order: ['4915510010003 renews 120015'],
    thanks: /off for 3 renewals of/,
  },
  'automatic top-up that is switched off': {
    open: () => openScreen('emma', DashboardScreen),
    async reachLast() {
      await fireEvent.press(await screen.findByText('Change'));
      await press(/Automatic top-up|top-up/i, 'switch');
      return pressOf(/^save$/i);
    },
    request: /updateAutoTopUp/,
    order: ['- 447700900101 tops up 10, at most 30'],
    thanks: /All set/,
  },
  'another German plan': {
    open: () => openScreen('jonas', PostPaidScreen),
    async reachLast(isRetry) {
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
    async open() {
      await signInAs('jonas');
      await API.post(CHANGE_PLAN, { msisdn: '4915510010001', existingPlan: 122025, newPlan: 122050 });
      await openScreen('jonas', DashboardScreen);
    },
    async reachLast(isRetry) {
      if (!isRetry) await fireEvent.press(await screen.findByText('Take it back').catch((e) => { DBG('take back'); throw e; }));
      await tickAll();
      return pressOf(/Take it back/);
    },
    request: /cancelPlanChangeRequest/,
    order: ['- 4915510010001 changes to 122050'],
    thanks: /never/,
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
  'the end of an add-on': {
    open: () => openScreen('jonas', ActivePlansScreen),
    async reachLast() {
      await fireEvent.press((await screen.findAllByRole('button', { name: 'End it' }))[0]!);
      await screen.findByText('End this add-on?');
      return pressOf('End it');
    },
    request: /changeExtraBoltonsStatus/,
    order: ['4915510010001 extra 126000 ending', '- 4915510010001 extra 126000 on'],
    thanks: /^Keep it$/,
  },
};
testMoney(ways);
