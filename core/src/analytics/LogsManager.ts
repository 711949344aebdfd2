import { Config } from '@/common/config/config';
import { ChangePlanViewPlansScreen } from '@/common/constants/analyticsValues';
import { isUserLoggedIn } from '@/common/user/userState';
import { ScreenMap } from '@/navigation/routes';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { crashReports } from '@/platform/vendors/crashReports';
import { monitoring } from '@/platform/vendors/monitoring';
import { GA4ToastManager } from './GA4ToastManager';
import { journeyLoggers } from './journeyLoggers';
import { LogType } from './logTypes';
import {
  getCombinedProductGroup,
  getItemCategory,
  getItemName,
  getProductGroup,
  processOffersToItems,
} from './products';
import { type Fields, getGeneralLogParams, logEventWrapper, logToAnalytics } from './sendEvent';
import { shopLoggers } from './shopLoggers';

/** Whom reports are about. Empty texts for nobody, after a sign-out. */
interface ReportedUser {
  crmId?: string | null;
  emailId?: string | null;
  phone?: string | null;
}

interface ButtonClick {
  /** What the button says. */
  text?: string;
  element?: string;
  /** Its name for tests. */
  clickId?: string;
  click_screen?: string;
}

/** Screens whose name in reports isn't that of their route. */
const screenNames: Partial<Record<string, string>> = {
  [ScreenMap.ChangePlanPrepaidScreen.toUpperCase()]: ChangePlanViewPlansScreen,
};

function setUserProperties(crmId: string | null | undefined) {
  const region = (isUserLoggedIn() || crmId) && Config.countryCode;
  analyticsSink.setUserProperties({ user_crm_id: crmId || '', user_region: region || '' });
}

const logsManager = {
  ...journeyLoggers,
  ...shopLoggers,
  getProductGroup,
  getItemCategory,
  getItemName,
  getCombinedProductGroup,
  processOffersToItems,
  getGeneralLogParams,
  logEventWrapper,
  logToAnalytics,

  async logEvent(general: Fields, parameters: Fields, name: string): Promise<void> {
    logToAnalytics(name, general, parameters);
  },

  /** For events that have no logger of their own. */
  logGeneral: (name = '', parameters: Fields = {}): Promise<void> => logEventWrapper(name, { ...parameters }),

  /** @param screenClass The route's name in upper case. */
  async logScreen(screenClass: string): Promise<void> {
    const general = await getGeneralLogParams();
    const screen = {
      ...general,
      screen_name: screenNames[screenClass] ?? screenClass,
      screen_class: screenClass,
    };
    await analyticsSink.logScreenView(screen);
    if (Config.GA4Build) GA4ToastManager.add(`Screen: ${screenClass}`, JSON.stringify(screen, null, 2));
  },

  async logUserCRMID(crmId?: string | null): Promise<void> {
    setUserProperties(crmId);
    monitoring.setUserId(crmId ?? '');
  },

  async logUserProperties(user: ReportedUser): Promise<void> {
    setUserProperties(user.crmId);
    await logsManager.logUserPropertiesOnCrashlytics(user);
  },

  async logUserPropertiesOnCrashlytics({ crmId, emailId, phone }: ReportedUser): Promise<void> {
    crashReports.setUserId(crmId || '');
    crashReports.setAttributes({ email: emailId || '', crmId: crmId || '', phone: phone || '' });
  },

  /** A link without words is not reported. */
  async logLinkClick(text?: string, element?: string, clickId?: string): Promise<void> {
    if (!text) return;
    await logEventWrapper(LogType.LINK_CLICK, {
      click_text: text,
      click_element: element || '',
      click_id: clickId,
    });
  },

  /** A button without words is not reported. */
  async logButtonClick({ text, element, clickId, click_screen }: ButtonClick): Promise<void> {
    if (!text) return;
    await logEventWrapper(LogType.BUTTON_CLICK, {
      click_text: text,
      click_element: element || '',
      click_id: clickId,
      ...(click_screen ? { click_screen } : {}),
    });
  },

  /** @param actionType One of `ERROR_TYPES`. */
  logErrorPopup: (actionType?: string, errorType?: string | number, text?: string): Promise<void> =>
    logEventWrapper(LogType.ERROR_POPUP, {
      action_type: actionType,
      error_type: errorType,
      click_text: text,
    }),

  /** Nothing in the app turns collection on again. */
  async disableAnalytics(): Promise<void> {
    analyticsSink.setCollectionEnabled(false);
  },
};

/**
 * The one door through which the app reports what customers do. Call a logger and go on: nothing here makes a caller
 * wait or fail, and what can't be sent is lost.
 */
export const LogsManager = { getInstance: () => logsManager };
