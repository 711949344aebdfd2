import { SimType } from '@/common/enums/sims';
import { type AppStore, dispatch, getState, type RootState } from '@/common/store/stateAccess';
import { updateIsESIMSelected, updateTempAddressOrderNewSim } from '@/gateway/store/oldActions';
import { addSimSwapProductIdle, addSimSwapProductSuccess } from '../apiMinor';
import { addToCartSuccess } from '../apiPurchase';
import { type CartPlan, isFreeSim, isReplacementSim, type LineChoices } from './cartPlans';
import { choicesNow, keepChoices, numberAtHome, ownerIn } from './lineChoices';

/*
 * What is chosen for a line belongs to it: the number that it is for, and of a free SIM, whether it is an eSIM and to
 * whom it goes. It lives as long as the line, also through a restart or a sign-out, and no longer.
 */

const linesIn = ({ apiPurchase }: RootState): CartPlan[] => apiPurchase.cart.data.offerDetails ?? [];

function giveNumbers(numberOf: (line: CartPlan) => string | undefined) {
  const state = getState();
  const offerDetails = linesIn(state).map((line) => ({ ...line, phone: numberOf(line) }));
  dispatch(addToCartSuccess({ data: { ...state.apiPurchase.cart.data, offerDetails } }));
}

/** All that a guest has put in is for the number that they name. */
export const nameNumber = (phone: string) => giveNumbers(() => phone);

/** Brings back what was chosen for a free SIM, or forgets what was chosen for the one before. */
function chooseForSim({ eSim, delivery }: LineChoices = {}) {
  dispatch(updateIsESIMSelected(Boolean(eSim?.isESIMSelected), eSim?.phoneBrand, eSim?.phoneModal));
  const { address = {}, name = {}, addressUpdated = false, addressEdited = false } = delivery ?? {};
  dispatch(updateTempAddressOrderNewSim(address, name, addressUpdated, addressEdited));
}

/** The record of a replacement SIM comes and goes with its line, which a restart or another phone may have brought. */
function recordReplacement({ apiPurchase, apiMinor }: RootState, line: CartPlan | undefined) {
  const isKnown = Boolean(apiMinor.addSimSwapProduct.data.addSimSwapProduct);
  if (isKnown === Boolean(line)) return;
  if (!line) return void dispatch(addSimSwapProductIdle());
  const items = apiPurchase.cart.data.items?.filter(({ id }) => id === line.itemId);
  const { simType = SimType.eSIM, phone } = line.kept ?? {};
  const data = { addSimSwapProduct: { items }, selectedSimType: simType, msisdn: phone };
  dispatch(addSimSwapProductSuccess({ data }));
}

let stop: (() => void) | undefined;

/** The store that is followed is about to go. */
export const leaveLines = () => stop?.();

/** Keeps what is chosen for the lines of a store, whoever changes the cart or a choice. */
export function followLines(store: AppStore): void {
  leaveLines();
  let seen: unknown[] = [];
  let owner: string | undefined;
  let sim: string | undefined;
  let replacement: string | undefined;
  let hadLines = false;

  stop = store.subscribe(() => {
    const state = store.getState();
    const lines = linesIn(state);
    const { eSIMConfigs, tempAddressOrderNewSim } = state.oldReducer;
    const now = [lines, eSIMConfigs, tempAddressOrderNewSim, ownerIn(state)];
    if (now.every((value, index) => value === seen[index])) return;
    seen = now;

    // Each step changes the store, which leads here again: the last time keeps all.
    const [ownerBefore, simBefore] = [owner, sim];
    const freeSim = lines.find(isFreeSim);
    owner = ownerIn(state);
    sim = freeSim?.itemId;
    if (owner && !ownerBefore && hadLines) return giveNumbers(({ phone }) => numberAtHome(state, phone));
    if (sim !== simBefore && (simBefore || freeSim?.kept)) return chooseForSim(freeSim?.kept);

    const replacing = lines.find(isReplacementSim);
    const hasChanged = replacing?.itemId !== replacement;
    replacement = replacing?.itemId;
    if (hasChanged) recordReplacement(state, replacing);

    // Before anybody has asked for the cart, it may hold something.
    if (lines.length || hadLines) {
      const choices = lines.flatMap((line) => (line.itemId ? [[line.itemId, choicesNow(line)]] : []));
      void keepChoices(owner, Object.fromEntries(choices));
    }
    hadLines = lines.length > 0;
  });
}
