import { Config } from '@/common/config/config';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { UserTypeIdentifier } from '@/common/enums/users';
import { inKeychain, isRecord, storedJson } from '@/common/storage/stored';
import { getState, type RootState } from '@/common/store/stateAccess';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { type CartPlan, isFreeSim, isReplacementSim, type LineChoices } from './cartPlans';

type ChoicesById = Record<string, LineChoices>;

/** By account. Like the cart they outlive a sign-out. There may be an address, so they lie in the keychain. */
const choices = storedJson<Record<string, ChoicesById>>(inKeychain, STORAGE_KEYS.CART_LINES, {}, isRecord);

const GUEST = 'guest';

/** Whose cart it is; nothing stands for a guest. */
export const ownerIn = ({ oldReducer: { userDetails } }: RootState) =>
  userDetails?.type === UserTypeIdentifier.REGISTERED_USER ? userDetails.crmId : undefined;

/**
 * The number of a line as the account has it. A guest who signed in later has written it as people do in the country,
 * and may have named somebody else's.
 */
export function numberAtHome({ oldReducer }: RootState, phone: string | undefined) {
  const { msisdns = [] } = oldReducer.userDetails ?? {};
  const atHome = (number: string | undefined) => validateCountryCode(number, Config.countryCode);
  return msisdns.length ? msisdns.find((msisdn) => atHome(msisdn) === atHome(phone)) : phone;
}

/** What is chosen for a line at the moment. */
export function choicesNow(line: CartPlan): LineChoices {
  const { oldReducer, apiMinor, apiPurchase } = getState();
  const { phone, isMultiMsisdnPostpaid } = line;
  const sku = apiPurchase.cart.data.items?.find(({ id }) => id === line.itemId)?.product.sku;
  if (isReplacementSim(line)) {
    const { msisdn, selectedSimType } = apiMinor.addSimSwapProduct.data;
    return { sku, phone: msisdn ?? phone, simType: selectedSimType ?? line.kept?.simType };
  }
  const ofSim = { eSim: oldReducer.eSIMConfigs, delivery: oldReducer.tempAddressOrderNewSim };
  return { sku, phone, isMultiMsisdnPostpaid, ...(isFreeSim(line) && ofSim) };
}

/**
 * Those for the lines of the cart, by their ids. A guest who signs in brings theirs along. A customer's own line keeps
 * a number that has left the account since, or it would pass for the selected one's.
 */
export async function keptChoices(): Promise<ChoicesById> {
  const all = await choices.read();
  const state = getState();
  const own = all[ownerIn(state) ?? ''] ?? {};
  const lines = Object.entries({ ...all[GUEST], ...own });
  return Object.fromEntries(
    lines.map(([id, line]) => [id, { ...line, phone: numberAtHome(state, line.phone) ?? own[id]?.phone }]),
  );
}

export const keepChoices = (crmId = GUEST, lines: ChoicesById): Promise<void> =>
  choices.update((all) => ({ ...all, [GUEST]: {}, [crmId]: lines }));
