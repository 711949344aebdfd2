import { useState } from 'react';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { GET_ATTACH_SIM_CONTENT } from '@/common/constants/contentTypes';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { tellFailure } from '@/common/errors/toasts';
import { getState, type RootState } from '@/common/store/stateAccess';
import { AppLoader } from '@/components/modal/AppLoader';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { delinkMSISDNRequest } from '@/state/apiUser';
import { ask } from '@/state/requests/ask';
import { useSubmit } from '@/state/requests/useSubmit';
import { customer } from '@/state/user/customer';
import { sessionRequestFor } from '@/state/user/selectedNumber';
import { DlinkPopUp, EmailComfirmPopup } from './DelinkPopups';
import { type DelinkTexts, nationalNumber, useSimCountry, useSimSwitchTexts } from './simFacts';

interface DelinkNumberProps {
  msisdn: string;
  /** Asked on the page of the SIMs, which has texts of its own and reports more; else in the number switcher. */
  isOnSimPage?: boolean;
  /** The customer is done with it, one way or the other. */
  onClose(): void;
}

/** By now the link may have been followed. Nothing can be bought any more for a number that has gone. */
async function renewSession() {
  const session = await ask(sessionRequestFor, getState().oldReducer.userDetails?.phone);
  if (session?.status === 'success') customer.sessionRenewed(session);
}

/** Removes a number from the account: asks, then waits for an e-mail to be answered. */
export function DelinkNumber({ msisdn, isOnSimPage = false, onClose }: DelinkNumberProps) {
  const { country } = useSimCountry();
  const switcherTexts = useSimSwitchTexts()?.delinkDialogProps;
  const pageTexts: DelinkTexts | undefined = useSelector(
    ({ aemUser }: RootState) => aemUser.attachSim.data?.[GET_ATTACH_SIM_CONTENT],
  );
  const [isAsked, setAsked] = useState(false);
  const [first, second] = isOnSimPage ? [pageTexts, switcherTexts] : [switcherTexts, pageTexts];
  const textOf = (key: keyof DelinkTexts) => first?.[key] || second?.[key];

  const { submit, isSending } = useSubmit(delinkMSISDNRequest, {
    onSuccess({ data }) {
      // An empty token says that no e-mail went out.
      if (data.delinkMsisdn?.token !== '') setAsked(true);
      LogsManager.getInstance().logDelinkMsisdn(true, isOnSimPage && isAsked);
    },
    onFailure(failure) {
      if (!isAsked) onClose();
      tellFailure(failure);
      LogsManager.getInstance().logDelinkMsisdn(false);
    },
  });
  const send = () => submit({ msisdn, country });
  const close = (event: string, testID: string) => {
    if (isOnSimPage) LogsManager.getInstance().logLinkClick(event, ScreenMap.ManageYourSimScreen, testID);
    if (isAsked) void renewSession();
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
