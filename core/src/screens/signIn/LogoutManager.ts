import { LogsManager } from '@/analytics/LogsManager';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import { NotificationRedirector } from '@/common/push/NotificationRedirector';
import { stopSessionCapture } from '@/common/slots';
import { clearStorage } from '@/common/storage/cart';
import {
  getOrderConfirmationTransactionStorageKeys,
  getSurveyMonkeyStorageKeys,
} from '@/common/storage/customerKeys';
import { KeychainManager } from '@/common/storage/KeychainManager';
import { getBiometricKeyValueFromKeyChain } from '@/common/storage/movedValues';
import { inKeyValueStore } from '@/common/storage/stored';
import { dispatch } from '@/common/store/stateAccess';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { customerLeaves, isUserLoggedIn } from '@/common/user/userState';
import {
  fetchLoginModuleContentIdle,
  fetchRegisterContentIdle,
  fetchResetPasswordContentIdle,
} from '@/content/aemUser';
import { sessionChanged } from '@/gateway/session';
import { clearAllRedux } from '@/gateway/store/oldActions';
import { moveTo } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { files } from '@/platform/files/files';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { forgetWebCookies } from '@/platform/storage/webCookies';
import { clearCart } from '@/state/apiPurchase';
import { getUserSessionIdle } from '@/state/apiUser';
import { endLocationAfterLogout } from './locationAfterLogin';

/** What belongs to the phone or the visitor, not to the customer, and outlives a sign-out. */
const keptKeys = [
  STORAGE_KEYS.Performance,
  STORAGE_KEYS.IS_LOCATION_POPUP_ONCE_CLOSED,
  STORAGE_KEYS.IS_LOCATION_SERVICE_ALLOWED,
  STORAGE_KEYS.IS_NOTIFICATION_POPUP_SHOWN,
  STORAGE_KEYS.STORED_VERSION_COUNT,
  STORAGE_KEYS.LANGUAGE_CODE,
  STORAGE_KEYS.ADVERT_OVERLAY_POPUP_SHOWN,
  STORAGE_KEYS.Targeting,
];

const startOfNextVisit: [string, string][] = [
  [STORAGE_KEYS.IS_USER_LOGIN, 'false'],
  [STORAGE_KEYS.ISLMVNOBANNERCLOSED, 'false'],
  ['IsExistingUser', '1'],
  [STORAGE_KEYS.ADD_PAYMENT_OVERLAY_SHOWN, 'false'],
];

async function clearKeyValueStore() {
  const keys = [
    ...keptKeys,
    ...(await getOrderConfirmationTransactionStorageKeys()),
    ...(await getSurveyMonkeyStorageKeys()),
  ];
  const kept = await keyValueStore.multiGet(keys);
  await Promise.all(
    [STORAGE_KEYS.LOCAL_AUTHENTICATION, STORAGE_KEYS.FCM_TOKEN].map(getBiometricKeyValueFromKeyChain),
  );
  try {
    await keyValueStore.clear();
  } finally {
    await keyValueStore.multiSet([
      ...startOfNextVisit,
      ...kept.map(([key, value]): [string, string] => [key, value ?? 'false']),
    ]);
  }
}

async function clearKeychain() {
  const keychain = KeychainManager.getInstance();
  await Promise.all([
    keychain.removeItem(STORAGE_KEYS.ADOBE_TARGET_USER_SESSION_ID),
    keychain.setItem(STORAGE_KEYS.BIO_AUTO_MODE, 'false'),
    keychain.setItem(STORAGE_KEYS.NEW_BIOMETRIC_REGISTRATION_PROFILE, 'false'),
    keychain.setItem(STORAGE_KEYS.NEW_BIOMETRIC_REGISTRATION, 'false'),
  ]);
}

function clearStore() {
  for (const action of [
    clearAllRedux(),
    clearCart(),
    getUserSessionIdle(),
    fetchResetPasswordContentIdle(),
    fetchLoginModuleContentIdle(),
    fetchRegisterContentIdle(),
  ]) {
    dispatch(action);
  }
}

/** Reports of what comes next must not name this customer. */
async function forgetInReports() {
  const logs = LogsManager.getInstance();
  await logs.logUserCRMID('');
  await logs.logUserProperties({ crmId: '', emailId: '', phone: '' });
}

const steps: (() => unknown)[] = [
  stopSessionCapture,
  clearKeyValueStore,
  clearKeychain,
  files.forgetAll,
  forgetWebCookies,
  clearStore,
  clearStorage,
  () => TemporaryMemory.getInstance().clearAll(),
  () => NotificationRedirector.getInstance().forgetOffer(),
  // Once more: a decision to capture may have been on its way when the first call came.
  stopSessionCapture,
  forgetInReports,
  sessionChanged,
];

/** Takes every trace of the customer off the phone. A step that fails is told, and the next one follows. */
async function cleanUp() {
  customerLeaves();
  for (const step of steps) {
    try {
      await step();
    } catch {
      showToast(i18n.t('somethingWentWrong'), undefined, ERROR_TYPES.SYSTEM_ERROR);
    }
  }
  customerLeaves(false);
}

/** At the start the phone alone knows it. Of an account without a number it has noted nothing. */
const isLoggedIn = async () =>
  isUserLoggedIn() || (await inKeyValueStore.read(STORAGE_KEYS.IS_USER_LOGIN)) === 'true';

/** Runs once at a time: a call that comes meanwhile ends with the one that runs. */
function onceAtATime(run: () => Promise<void>) {
  let running: Promise<void> | undefined;
  return () => {
    running ??= run().finally(() => {
      running = undefined;
    });
    return running;
  };
}

const instance = {
  /** Signs out a customer whose session the back end no longer knows. Safe to call at every refusal. */
  logout: onceAtATime(async () => {
    if (await isLoggedIn()) await instance.leave();
  }),
  /** Takes a customer who asked to sign out to the login page, whatever the phone has noted of them. */
  leave: onceAtATime(async () => {
    await instance.clearAllStoragesForLogout();
    moveTo(navigationRef, 'reset', ScreenMap.UserLogin);
    endLocationAfterLogout();
  }),
  /** The clean-up alone; the screen that asks for it moves on by itself. */
  clearAllStoragesForLogout: onceAtATime(cleanUp),
};

export const LogoutManager = { getInstance: () => instance };
