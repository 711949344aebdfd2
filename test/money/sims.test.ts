/*
 * Orders first SIMs and replacements and moves numbers, in rows that `testMoney` takes through its
 * troubles. The helpers above the table bring a customer through codes, reasons, days and
 * addresses; `open` uses them, and `reachLast` finds the press that orders. Rows differ in what a
 * lost reply leaves behind: an empty basket or a confirmation ends the retry, while some forms are
 * sent once more and the sandbox must still show one order.
 */
import { add, addReplacementSim, offers, openCheckout, pay, payButton } from '@test/checkout';
import { findScreen, goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { choose, openReplacement } from '@test/replacement';
import { fireEvent, screen } from '@testing-library/react-native';
import { API } from '@/gateway/graphql/API';
import { verifyOTP } from '@/gateway/graphql/documents/codes';
import { ScreenMap } from '@/navigation/routes';
import { CartActions } from '@/state/cart/CartActions';
import { generateFreeSimPlanObject } from '@/state/cart/cartPlans';
import { sendSMSOTPReq } from '@/state/user/sendSMSOTPReq';
import { bankPress, fill, hasReached, press, pressOf, tickAll } from './steps';
import { testMoney } from './troubles';

/* SIMs that are ordered or replaced, and numbers that move. */

async function prove(msisdn: string) {
  // Asks for a code and then hands it in, in this order. Rows run this in `before`, so that the
  // number is proven when the page opens.
  await sendSMSOTPReq(msisdn, 'GB');
  await API.post(verifyOTP, { msisdn, otpCode: '12345' });
}

async function chooseDay(name: RegExp) {
  await press(name);
  // `getAllByRole` doesn't wait, so the days have to be loaded first. Those that can't be chosen
  // are disabled, and the first of the others is taken.
  await untilAnswered();
  await fireEvent.press(screen.getAllByRole('radio', { disabled: false })[0]!);
  await press('Continue');
}

async function reachCode(customer: string, msisdn: string) {
  await openReplacement(customer, { currentSelectedMsisdn: msisdn });
  await choose('Choose a reason', 'Lost or stolen');
  // `tickAll` fails where no box is unticked, so a page without boxes must skip it.
  if (screen.queryByRole('checkbox')) await tickAll();
  await press('Continue');
  await fireEvent.changeText(await screen.findByLabelText('Digit 1 of 6'), '123456');
}

/** The last press on a page of a replacement. A lost reply doesn't bring it back: the SIM is ordered. */
const orderFrom = (page: string) => async (isRetry: boolean) => {
  if (isRetry && !(await hasReached(page, ScreenMap.SimSwapOrderConfirmation))) return undefined;
  return pressOf('Continue');
};

/** From the question for a number to keep to the checkout. */
async function wantNewNumber() {
  await press('No, a new one');
  await fill({ 'First name': 'Noah', 'Last name': 'Patel' });
  // Where the address form isn't open yet, this button opens it; `fill` would otherwise wait for a
  // Street that doesn't come.
  if (!screen.queryByLabelText('Street')) await press('Enter it by hand');
  await fill({ Street: 'Stonegate', 'House number': '3', Postcode: 'YO1 8AS', 'Town or city': 'York' });
  await press(/^continue$/i);
  await findScreen(ScreenMap.OrderDetailScreen);
}

testMoney({
  'a first SIM with a plan': {
    async open() {
      await openScreen('noah', ScreenMap.SimPortChoiceScreen, undefined, {
        before: () => add(offers.britishPlan),
      });
      await press('A new number');
      await findScreen(ScreenMap.SimPortKeepExistingSimChoiceScreen);
      // Going back and choosing again must not add anything twice: the order below still names one
      // free SIM.
      await goBack();
      await press('A new number');
      await wantNewNumber();
    },
    async reachLast(isRetry) {
      if (isRetry) {
        await press(/^try again$/i);
        if (!(await hasReached(ScreenMap.PaymentsScreen, ScreenMap.EmptyBasketScreen))) return undefined;
      } else await pay();
      await press('PayPal');
      // `bankPress` already sends the payment and answers the step that leads back from PayPal.
      // That step is the last press here, hence `payments/details` as the request.
      return bankPress();
    },
    request: /payments\/details /,
    order: ['Noah paid 5 for Monthly 5GB, Free SIM'],
    thanks: /TUV\d/,
  },
  'a first SIM': {
    async open() {
      const before = () => CartActions.addProductToCart(generateFreeSimPlanObject('Free Sim'));
      await openScreen('noah', ScreenMap.OrderDetailScreen, undefined, { before });
      await press('CONTINUE');
      await wantNewNumber();
    },
    async reachLast(isRetry) {
      if (isRetry) await goTo(ScreenMap.OrderDetailScreen);
      // Both tries pass here. When the first order went through, the basket is empty and there is
      // nothing to press.
      if (!(await hasReached(ScreenMap.OrderDetailScreen, ScreenMap.EmptyBasketScreen))) return undefined;
      return pressOf('PAY');
    },
    request: /adyen\/payments /,
    order: ['Noah paid 0 for FMVNO_Sim'],
    thanks: /TUV\d/,
  },
  'a SIM for a number that moves': {
    open: () => openScreen('amelia', ScreenMap.FmvnoLandingPage, {}),
    async reachLast(isRetry) {
      if (isRetry) await goTo(ScreenMap.FmvnoLandingPage, {});
      await press('Send me one');
      await findScreen(ScreenMap.FmvnoOrderDetailsPage);
      await screen.findByRole('checkbox', { name: '07700900106' });
      return pressOf('Order');
    },
    request: /adyen\/payments /,
    order: ['447700900106 paid 0 for FMVNO_Sim', '447700900106 moves'],
    thanks: /Your new SIM will be with you/,
  },
  'a replacement by post': {
    async open() {
      await reachCode('amelia', '447700900106');
      await press('Continue');
      // Both this page and the one before have a Continue button. Waiting for the street makes
      // sure that `reachLast` finds the one that orders.
      await screen.findByDisplayValue('Albion Street');
    },
    reachLast: orderFrom(ScreenMap.SimSwapShippingDetails),
    request: /sim-swap\/prfm-request/,
    order: ['447700900106 gets a new SIM'],
    thanks: /^07700900106 is blocked/,
  },
  'an eSIM in place of a SIM': {
    // The code page is left open, so its own Continue is the last press, unlike with the
    // replacement by post.
    open: () => reachCode('emma', '447700900101'),
    reachLast: orderFrom(ScreenMap.SimSwapVerifyEmail),
    request: /sim-replacement\/submit-order/,
    order: ['447700900101 gets a new ESIM'],
    thanks: /moves to the eSIM/,
  },
  'an eSIM that is ordered from the basket': {
    open: () => openCheckout('emma', [], addReplacementSim),
    async reachLast(isRetry) {
      if (isRetry) {
        await press(/^try again$/i);
        // The basket orders it again by itself, if it is still there.
        return undefined;
      }
      const button = await payButton();
      return () => fireEvent.press(button);
    },
    request: /adyen\/payments /,
    order: ['447700900101 paid 0 for Replacement SIM', '447700900101 gets a new ESIM'],
    thanks: /TUV\d/,
  },
  'a number that moves to an eSIM': {
    async open() {
      const esimMigrationData = { msisdn: '447700900106', isValid: true, reasonCode: null, reason: null };
      const params = { offerUrl: '/en/roveriri/esim-migration/day.html', esimMigrationData };
      await openScreen('amelia', ScreenMap.EsimMigrationDate, params, {
        before: () => prove('447700900106'),
      });
      await chooseDay(/Choose a day/);
    },
    async reachLast(isRetry) {
      // The day isn't picked again, so it has to be there still when the customer steps back.
      if (isRetry) await goBack();
      return pressOf('Move my number that day');
    },
    request: /createFMVNOPortIn/,
    order: ['basket: 99999999', '447700900106 moves', '447700900106 comes'],
    thanks: /^Your eSIM is on its way/,
  },
  'a number from another network': {
    async open() {
      const params = {
        offerUrl: '/en/roveriri/port-in/pac.html',
        portInVerifyTemporaryNumber: '07700900102',
      };
      await openScreen('emma', ScreenMap.PortInVerifyPacScreen, params, {
        before: () => prove('07700900102'),
      });
      await fill({ 'Its PAC': 'ABC123456' });
      await chooseDay(/^The day it moves/);
    },
    async reachLast(isRetry) {
      // After a failure the form wants the number entered again, so it has to change once.
      if (isRetry) await fill({ 'Your old number': '0791112345' });
      // The number above lacks the last digit, so this entry is a real change. With 44 in place of
      // the 0 it is the 447911123456 of the order.
      await fill({ 'Your old number': '07911123456' });
      return pressOf('Bring it over');
    },
    request: /portinTempMsisdnCreation/,
    order: ['447911123456 comes'],
    thanks: /Your number is on its way/,
  },
});
