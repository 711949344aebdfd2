import { useTranslation } from 'react-i18next';
import { LogsManager } from '@/analytics/LogsManager';
import { PortInStatus } from '@/common/enums/sims';
import type { Failure } from '@/common/errors/failureText';
import { useHeldBackKey } from '@/common/hooks/useHeldBackKey';
import { validateAlphaNumericRegex } from '@/common/validate/fields';
import { validateTemporaryNumber } from '@/common/validate/mobileNumbers';
import { useJudgedFields } from '@/components/inputs/useJudgedFields';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import {
  getPortInsRequest,
  portInTempMsisdnCreationRequest,
  validatePortInPacRequest,
} from '@/state/apiMinor';
import { useSubmit } from '@/state/requests/useSubmit';
import { endJourney } from '../journey/endJourney';
import { ifRefused } from './ifRefused';

export interface PortInTexts {
  title?: string;
  frmLabelMobileNumber?: string;
  frmPlaceholderMobileNumber?: string;
  mobileNumberErrorMessage?: string;
  frmLabelPacCode?: string;
  frmPlaceholderPacCode?: string;
  pacErrorMessage?: string;
  frmLabelPortinDate?: string;
  frmDescriptionPortinDate?: string;
  frmPlaceholderPortinDate?: string;
  hideAsteriskOnRequiredFields?: boolean;
  ctaLinkLabel?: string;
  /** "17:00" */
  endOfWorkDay?: string;
  /** "12/24/2025" */
  restrictedPortinDates?: string[];
  /** The pages of a number that is on its way already, or here. */
  journeyErrors?: { portinInProgress?: string; portinIsActive?: string };
  /** The pages of the result, for a card and for an eSIM. */
  ctaLink?: string;
  esimCtaLink?: string;
}

export type PortInForm = ReturnType<typeof usePortIn>;

/** Has the PAC checked, then looks whether the number is coming already, and only then asks for it. */
export function usePortIn(navigation: Navigation, temporaryMsisdn: string, texts: PortInTexts) {
  const { t } = useTranslation();
  const logResult = (isOrdered: boolean) =>
    LogsManager.getInstance().logPortInTransferExistingNumber(isOrdered);
  const wrongNumber = texts.mobileNumberErrorMessage || t('mobileInvalid');
  const wrongPac = texts.pacErrorMessage || t('codeRefused');

  const { values, eagerField, setValue, setError, isComplete } = useJudgedFields(
    { msisdn: '', pacCode: '', day: '' },
    {
      msisdn: ({ msisdn }) => validateTemporaryNumber(msisdn, wrongNumber, wrongNumber),
      pacCode: ({ pacCode }) => validateAlphaNumericRegex(pacCode, wrongPac, wrongPac),
    },
  );
  const { msisdn, pacCode, day } = values;
  const order = { requestedMsisdn: msisdn, requestedDate: day, pacCode, temporaryMsisdn };

  const refusePac = () => setError('pacCode', wrongPac);
  const refuseNumber = () => setError('msisdn', wrongNumber);
  const failAtPac = (failure: Failure) => {
    ifRefused(refusePac)(failure);
    logResult(false);
  };
  const failAtNumber = (failure: Failure) => {
    ifRefused(refuseNumber)(failure);
    logResult(false);
  };

  const creation = useSubmit(portInTempMsisdnCreationRequest, {
    onSuccess({ data }) {
      const answer = data.portinTempMsisdnCreation;
      if (answer?.success === false) return failAtNumber({ kind: 'refused' });
      endJourney(navigation, ScreenMap.PortInTemporaryNumberScreen, ScreenMap.PaymentConfirmationScreen, {
        orderId: ScreenMap.PortInVerifyPacScreen,
        portInDataInput: order,
        successCtaLink: answer?.isEsim ? texts.esimCtaLink : texts.ctaLink,
      });
      logResult(true);
    },
    onFailure: failAtNumber,
  });

  useHeldBackKey(creation.isSending);

  const stopAt = (offerUrl: string | undefined) =>
    moveTo(navigation, 'navigate', ScreenMap.EsimMigrationOrderFailed, {
      offerUrl,
      journey: ScreenMap.PortInVerifyPacScreen,
    });
  const lookUp = useSubmit(getPortInsRequest, {
    onSuccess({ data }) {
      const status = data.getPortIns?.[0]?.status;
      const { portinInProgress, portinIsActive } = texts.journeyErrors ?? {};
      if (status === PortInStatus.PROGRESS) stopAt(portinInProgress);
      else if (status === PortInStatus.ACTIVE && portinIsActive) stopAt(portinIsActive);
      else creation.submit({ PortInDataInput: order });
    },
    onFailure: failAtPac,
  });

  const check = useSubmit(validatePortInPacRequest, {
    onSuccess({ data }) {
      if (data.validatePortInPac) lookUp.submit({ msisdn });
      else refusePac();
    },
    onFailure: failAtPac,
  });

  const isBusy = check.isSending || lookUp.isSending || creation.isSending;
  return {
    number: eagerField('msisdn'),
    pac: eagerField('pacCode'),
    day: { value: day, onChange: (chosen: string) => setValue('day', chosen) },
    isBusy,
    canSubmit: isComplete && Boolean(day) && !isBusy,
    submit: () => void check.submit({ msisdn, pacCode, portInDate: day }),
  };
}
