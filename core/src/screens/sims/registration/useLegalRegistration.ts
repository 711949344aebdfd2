import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { GET_MESSAGES, GET_PERSONAL_DETAILS_CONTENT } from '@/common/constants/contentTypes';
import { FR } from '@/common/constants/countries';
import { LEGALFAILEDMESSAGE, LEGALSUCCESSMESSAGE } from '@/common/constants/orderResults';
import { ERROR_TYPES } from '@/common/enums/errors';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { activationSnapshot } from '@/common/store/dashboard';
import {
  fetchLegalRegContentRequest,
  fetchLegalRegistrationCommonMessagesIdle,
  fetchLegalRegistrationCommonMessagesRequest,
} from '@/content/aemMinor';
import { useContentPage } from '@/content/useContentPage';
import { updateCurrentFlow, updateIsLegalRegistered } from '@/gateway/store/oldActions';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { urlConstants } from '@/gateway/urls';
import { goHome, moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { legalRegistrationRequest } from '@/state/apiUser';
import { useSubmit } from '@/state/requests/useSubmit';
import { useCustomer } from '@/state/user/useCustomer';
import type { RegisteredMessages, RegistrationContent } from './registrationContent';
import { type LegalRegistrationFormValues, registrationInput, stateAfterSending } from './registrationRules';
import { useSimCheck } from './useSimCheck';

/** Sends a registration, and leads to its result. */
function useSending(navigation: Navigation) {
  const dispatch = useDispatch();
  const activationDate = useSelector(activationSnapshot)?.activationDate;
  const logs = LogsManager.getInstance();

  const showResult = (orderId: string, url: string) => {
    dispatch(fetchLegalRegistrationCommonMessagesIdle());
    moveTo(navigation, 'navigate', ScreenMap.PaymentConfirmationScreen, {
      orderId,
      CountryCode: FR,
      url,
      isLegalRegistration: true,
    });
  };

  return useSubmit(legalRegistrationRequest, {
    onSuccess() {
      showResult(LEGALSUCCESSMESSAGE, urlConstants.FETCH_LEGAL_REG_SUCCESS);
      logs.logLegalRegistrationComplete(true);
      dispatch(updateIsLegalRegistered(stateAfterSending(activationDate)));
    },
    onFailure({ code, message }) {
      showResult(LEGALFAILEDMESSAGE, urlConstants.FETCH_LEGAL_REG_FAILED_MESSAGES);
      logs.logErrorPopup(ERROR_TYPES.SYSTEM_ERROR, code, message);
      logs.logLegalRegistrationComplete(false);
    },
  });
}

/** The registration of the selected number's SIM: its texts, whether it is still open, and the sending. */
export function useLegalRegistration(navigation: Navigation) {
  const dispatch = useDispatch();
  const msisdn = useCustomer(({ number }) => number);
  const email = useCustomer(({ email }) => email);
  const { isChecking, isAllowed } = useSimCheck(msisdn);
  const [address, setAddress] = useState<SelectedAddress>();
  const { submit, isSending } = useSending(navigation);

  const messagesPage = useContentPage(fetchLegalRegistrationCommonMessagesRequest, {
    input: urlConstants.FETCH_LEGAL_REG_FAILED_MESSAGES,
    always: true,
  });
  const formPage = useContentPage(fetchLegalRegContentRequest, { always: true });
  const labelData: RegistrationContent | undefined = formPage.data?.[GET_PERSONAL_DETAILS_CONTENT];
  const messages: RegisteredMessages | undefined = messagesPage.data?.[GET_MESSAGES];
  const needed = isAllowed ? { ...formPage, data: labelData } : { ...messagesPage, data: messages };

  const askForNumber = () =>
    moveTo(navigation, 'navigate', ScreenMap.VerifyPhone, {
      email,
      hideCountryLogout: false,
      currentCountry: Config.countryCode,
      defaultCountry: Config.countryCode,
    });

  return {
    /** Loading until the check has said which of the two shows. */
    page: isChecking ? { ...needed, status: 'loading' as const, data: undefined } : needed,
    labelData,
    messages,
    isAllowed,
    isSending,
    setAddress,
    register(holder: LegalRegistrationFormValues) {
      Keyboard.dismiss();
      if (!msisdn) return askForNumber();
      if (!address) return;
      const legalRegistrationInput = registrationInput(holder, address, email);
      submit({ msisdn, legalRegistrationInput });
    },
    goToDashboard() {
      dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
      goHome(navigation);
    },
  };
}
