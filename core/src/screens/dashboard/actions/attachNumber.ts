import { Config } from '@/common/config/config';
import { TOO_MANY_REQ_ERROR } from '@/common/constants/errorCodes';
import { RATE_LIMIT } from '@/common/constants/fallbackTexts';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { openExternal } from '@/common/links/url';
import { i18n } from '@/common/locales/i18n';
import { getDynamicValues } from '@/content/contentTexts';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { type CodeAnswer, sendSMSOTPReq } from '@/state/sendSMSOTPReq';
import type { DashboardModel } from '../model/DashboardModel';

const SENT = 'sent successfully';
const NOT_ACTIVE_YET = 'activate your sim-card.';
const BEING_MOVED = 'PORTIN_IN_PROGRESS';
/** In milliseconds. The next page says it too, and the toast covers its way back. */
const TOAST_TIME = 3000;

function textOf({ message, code }: CodeAnswer, { latest }: DashboardModel): string {
  const { configJs, blocks } = latest();
  if (!message) return i18n.t('somethingWentWrong');
  if (message.toLowerCase().includes(TOO_MANY_REQ_ERROR.toLowerCase())) {
    return Object.keys(configJs).length ? (configJs.tooManyRequestsErrorMessage ?? '') : RATE_LIMIT;
  }
  if (String(code).includes(BEING_MOVED)) {
    return blocks.attachSim?.attachSimModal?.sendSMSOtpErrorMessages?.[BEING_MOVED] ?? message;
  }
  return message;
}

function askForCode({ latest, set, navigation }: DashboardModel, mobileNumber: string, sent: string) {
  const { userDetails, configJs } = latest();
  set({ attachSimVisible: false });
  moveTo(navigation, 'navigate', ScreenMap.VerifyPhone, {
    email: userDetails?.emailId,
    showVerify: true,
    mobileNumber,
    hideCountryLogout: true,
    currentCountry: Config.countryCode,
    defaultCountry: Config.countryCode,
    showCrossButton: true,
  });
  const text = configJs.verifyMobileNumberModal?.successMessages?.otpSentSuccessfullyMsg;
  showToast(getDynamicValues(text, [mobileNumber]) || sent, undefined, undefined, undefined, TOAST_TIME);
}

/** Sends a code to a number that the customer wants to attach. */
export async function sendVerifyMobileReq(model: DashboardModel, number: string) {
  const { latest, set } = model;
  if (latest().attachSimAsked) return;
  set({ busy: true, attachSimAsked: true, attachSimNumber: number });
  const answer = await sendSMSOTPReq(number, Config.countryCode ?? '');
  set({ busy: false, attachSimAsked: false });
  // The customer has thought better of it.
  if (!latest().attachSimVisible) return;
  if (answer.sendSMSOTP?.endsWith(SENT)) {
    askForCode(model, number, answer.sendSMSOTP);
  } else if (answer.message?.endsWith(NOT_ACTIVE_YET)) {
    set({ attachSimVisible: false, activateSimVisible: true });
  } else {
    set({ attachSimError: textOf(answer, model) });
  }
}

/** Leads to the page that activates a SIM. */
export async function openActivation({ set }: DashboardModel, link?: string) {
  set({ activateSimVisible: false });
  if (link && (await openExternal(link))) return;
  showToast(
    i18n.t('somethingWentWrongPleaseTryAgain'),
    undefined,
    ERROR_TYPES.USER_ERROR,
    ERROR_TYPES.LINK_ERROR,
  );
}
