import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { GET_SIM_SWAPE } from '@/common/constants/contentTypes';
import { SIM_SWAP_FLOW } from '@/common/constants/requestValues';
import { errorTextOf } from '@/common/errors/errorTextOf';
import type { Failure } from '@/common/errors/failureText';
import { tellFailure } from '@/common/errors/toasts';
import type { RootState } from '@/common/store/stateAccess';
import { useConfigJs } from '@/content/configJs';
import type { ContentPage } from '@/content/useContentPage';
import { updateOrderSimReplacementTitle } from '@/gateway/store/oldActions';
import type { ScreenProps } from '@/navigation/moveTo';
import type { PendingReplacement } from '@/state/apiMinor/simReplacement';
import { sendOtpToEmailRequest } from '@/state/apiUser';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { useSubmit } from '@/state/requests/useSubmit';
import {
  getsESim,
  type OrderReplacementData,
  type ReplacementNumberOption,
  type ReplacementReasonOption,
} from '../journey/replacementData';
import { useESimReplacement } from './eSimReplacement';
import { chosenAmong, numberOptions, obstacleOf, reasonsFor } from './replacementRules';
import type { SimSwapBlock } from './swapContent';

export interface ReplacementFormProps {
  navigation: ScreenProps<'SimSwapScreen'>['navigation'];
  page: Pick<ContentPage, 'data'>;
  getPrfmSimSwapeData?: PendingReplacement[];
  /** Chosen until the customer chooses another. */
  currentSelectedMsisdn?: string;
  onNumberChosen(msisdn: string): void;
}

interface FormRules {
  /** Whether an eSIM outside the own network can be replaced too. */
  replacesAnyESim: boolean;
  /** The code that confirms the order has gone out by e-mail. */
  onCodeSent(order: OrderReplacementData, block: SimSwapBlock): void;
}

export type ReplacementForm = ReturnType<typeof useReplacementForm>;

/** What both order forms do: take a number and a reason, say what stands in the way, and have a code sent. */
export function useReplacementForm(
  { navigation, page, getPrfmSimSwapeData, currentSelectedMsisdn, onNumberChosen }: ReplacementFormProps,
  { replacesAnyESim, onCodeSent }: FormRules,
) {
  const { t } = useTranslation();
  const isESimOn = useESimReplacement();
  const block: SimSwapBlock = page.data?.[GET_SIM_SWAPE] ?? {};
  const numbers = useSelector(
    ({ apiUser }: RootState) => apiUser.multiMsisdnDetails.data.getMultiMsisdnDetails?.msisdnDetails,
  );
  const options = numberOptions(numbers ?? [], {
    country: Config.countryCode,
    isESimOn,
    icons: block.simIcons,
  });

  // The reason is kept with its number, so that it never passes to another.
  const [choice, setChoice] = useState<{ msisdn?: string; reason?: ReplacementReasonOption }>({
    msisdn: currentSelectedMsisdn,
  });
  const number = chosenAmong(options, choice.msisdn);
  const reasons = number ? reasonsFor(block, number.replacementReasons) : [];
  const chosenReason = choice.msisdn === number?.msisdn ? choice.reason : undefined;
  const reason =
    chosenReason &&
    reasons.find(({ name, value }) => name === chosenReason.name && value === chosenReason.value);
  useTitleOf(number);
  const { isPostpaidMultiMsisdnEnabled, getMsisdnsInDunningState: inDunning } = usePostpaidMultiMsisdn();

  const obstacle =
    number && obstacleOf(number, isESimOn && (replacesAnyESim || number.isFmvno), getPrfmSimSwapeData);
  const error = obstacle && (block[obstacle] || t('somethingWentWrong'));
  const order =
    number && reason && !error
      ? { msisdn: number, reason, eSimEnabledForFmvnoESimReplacement: isESimOn }
      : undefined;

  function logSending(isSent: boolean) {
    const logs = LogsManager.getInstance();
    logs.logSimSwapReplacementReason(reason?.name ?? '', isSent);
    logs.logSimSwapReplacementOtpSend(isSent);
  }
  const tell = ({ kind, code }: Failure) => tellFailure({ kind }, errorTextOf(code, block.errorMessages));
  const code = useSubmit(sendOtpToEmailRequest, {
    onSuccess() {
      if (order) onCodeSent(order, block);
      logSending(true);
    },
    onFailure(failure) {
      tell(failure);
      logSending(false);
    },
  });

  const warning = block.eSimModalConfigs?.SUPPORTED_DEVICE_WARNING;
  return {
    block,
    options,
    number,
    reasons,
    reason,
    error,
    /** For `OpenBillPopup`. Whoever closes it has chosen no number. */
    openBill: {
      isVisible: Boolean(isPostpaidMultiMsisdnEnabled && number && inDunning?.includes(number.msisdn)),
      onClose: () => setChoice({}),
      navigation,
    },
    /** For a number whose new SIM is an eSIM, which not every phone takes. */
    deviceWarning: warning?.heading && getsESim(number) ? warning : undefined,
    canContinue: Boolean(order) && !code.isSending,
    chooseNumber({ msisdn }: ReplacementNumberOption) {
      if (msisdn === number?.msisdn) return;
      setChoice({ msisdn });
      onNumberChosen(msisdn);
    },
    chooseReason: (chosen: ReplacementReasonOption) => setChoice({ msisdn: number?.msisdn, reason: chosen }),
    sendCode: () => void code.submit({ flow: SIM_SWAP_FLOW }),
    tell,
  };
}

/** Stores the journey's title, which this page and the following ones show. */
function useTitleOf(number: ReplacementNumberOption | undefined) {
  const dispatch = useDispatch();
  const labels = useConfigJs((config) => config.appFlowLabels?.simSwap);
  const label = getsESim(number) ? labels?.esim : labels?.sim;
  const title = (number?.replacementReasons && label?.title) || '';
  useEffect(() => {
    dispatch(updateOrderSimReplacementTitle(title));
  }, [title]);
}
