import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { GET_ATTACH_SIM_CONTENT } from '@/common/constants/contentTypes';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { AppLoader } from '@/components/modal/AppLoader';
import { delinkMSISDNIdle, delinkMSISDNRequest } from '@/state/apiUser';
import { useSubmit } from '@/state/useSubmit';
import { DlinkPopUp, EmailComfirmPopup } from './DelinkPopups';
import { nationalNumber, useSimCountry, useSimSwitchTexts } from './simFacts';

interface DelinkNumberProps {
  msisdn: string;
  /** The customer is done with it, one way or the other. */
  onClose(): void;
}

/** Removes a number from the account: asks, then waits for an e-mail to be answered. */
export function DelinkNumber({ msisdn, onClose }: DelinkNumberProps) {
  const { t } = useTranslation();
  const { country } = useSimCountry();
  const texts = useSimSwitchTexts()?.delinkDialogProps;
  const page: Dynamic = useSelector(({ aemUser }: RootState) => aemUser.attachSim.data);
  const [isAsked, setAsked] = useState(false);
  const textOf = (key: string): string | undefined => texts?.[key] || page?.[GET_ATTACH_SIM_CONTENT]?.[key];

  const { submit, isSending } = useSubmit(({ apiUser }) => apiUser.delinkMSISDN, {
    onSuccess({ data }) {
      // An empty token says that no e-mail went out.
      if (data.delinkMsisdn?.token !== '') setAsked(true);
      LogsManager.getInstance().logDelinkMsisdn(true);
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

  return (
    <>
      <DlinkPopUp
        modalVisible={!isAsked}
        simNumber={nationalNumber(msisdn, country)}
        aemContent={texts ?? page}
        onPressDelink={send}
        onPressClose={() => !isAsked && onClose()}
      />
      <EmailComfirmPopup
        modalVisible={isAsked}
        title={textOf('confirmationEmailLabel')}
        description={textOf('followLinkLabel')}
        beforeLink={textOf('mailNotReceivedLabel')}
        link={textOf('clickHereLabel')}
        afterLink={textOf('toResendLabel')}
        onPressClose={onClose}
        onPressClickHere={send}
      />
      {isSending && <AppLoader />}
    </>
  );
}
