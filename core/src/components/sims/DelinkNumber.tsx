import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { GET_ATTACH_SIM_CONTENT } from '@/common/constants/contentTypes';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { AppLoader } from '@/components/modal/AppLoader';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { delinkMSISDNIdle, delinkMSISDNRequest } from '@/state/apiUser';
import { useSubmit } from '@/state/requests/useSubmit';
import { DlinkPopUp, EmailComfirmPopup } from './DelinkPopups';
import { nationalNumber, useSimCountry, useSimSwitchTexts } from './simFacts';

interface DelinkNumberProps {
  msisdn: string;
  /** Asked on the page of the SIMs, which has texts of its own and reports more; else in the number switcher. */
  isOnSimPage?: boolean;
  /** The customer is done with it, one way or the other. */
  onClose(): void;
}

/** Removes a number from the account: asks, then waits for an e-mail to be answered. */
export function DelinkNumber({ msisdn, isOnSimPage = false, onClose }: DelinkNumberProps) {
  const { t } = useTranslation();
  const { country } = useSimCountry();
  const switcherTexts = useSimSwitchTexts()?.delinkDialogProps;
  const page: Dynamic = useSelector(({ aemUser }: RootState) => aemUser.attachSim.data);
  const [isAsked, setAsked] = useState(false);
  const pageTexts = page?.[GET_ATTACH_SIM_CONTENT];
  const [first, second] = isOnSimPage ? [pageTexts, switcherTexts] : [switcherTexts, pageTexts];
  const textOf = (key: string): string | undefined => first?.[key] || second?.[key];

  const { submit, isSending } = useSubmit(({ apiUser }) => apiUser.delinkMSISDN, {
    onSuccess({ data }) {
      // An empty token says that no e-mail went out.
      if (data.delinkMsisdn?.token !== '') setAsked(true);
      LogsManager.getInstance().logDelinkMsisdn(true, isOnSimPage && isAsked);
    },
    onFailure({ message, code }) {
      if (!isAsked) onClose();
      const text = typeof message === 'string' && message ? message : t('somethingWentWrong');
      showToast(text, undefined, ERROR_TYPES.SYSTEM_ERROR, code);
      LogsManager.getInstance().logDelinkMsisdn(false);
    },
    idle: delinkMSISDNIdle,
  });
  const send = () => submit(delinkMSISDNRequest({ msisdn, country }));
  const close = (event: string, testID: string) => {
    if (isOnSimPage) LogsManager.getInstance().logLinkClick(event, ScreenMap.ManageYourSimScreen, testID);
    onClose();
  };

  return (
    <>
      <DlinkPopUp
        modalVisible={!isAsked}
        simNumber={nationalNumber(msisdn, country)}
        aemContent={first ?? second}
        onPressDelink={send}
        onPressClose={() =>
          !isAsked &&
          close(CLICK_EVENTS.MANAGE_SIM_DELINK_CONFIRMATION_POPUP_CLOSE, TEST_IDS.DELINKPOPUP_BUTTON_CLOSE)
        }
      />
      <EmailComfirmPopup
        modalVisible={isAsked}
        title={textOf('confirmationEmailLabel')}
        description={textOf('followLinkLabel')}
        beforeLink={textOf('mailNotReceivedLabel')}
        link={textOf('clickHereLabel')}
        afterLink={textOf('toResendLabel')}
        onPressClose={() =>
          close(
            CLICK_EVENTS.MANAGE_SIM_DELINK_EMAIL_CONFIRMATION_POPUP_CLOSE,
            TEST_IDS.DELINKPOPUP_EMAIL_CONFIRMATION_CLOSE,
          )
        }
        onPressClickHere={send}
      />
      {isSending && <AppLoader />}
    </>
  );
}
