import { useState } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { SimType } from '@/common/enums/sims';
import { useHeldBackKey } from '@/common/hooks/useHeldBackKey';
import { ScreenMap } from '@/navigation/routes';
import { simReplacementSubmittedOrderRequest } from '@/state/apiMinor';
import { useSubmit } from '@/state/requests/useSubmit';
import { codeBlockOf } from './codeTexts';
import { endJourney } from './endJourney';
import type { CodeHost } from './otpModes';
import type { OrderReplacementData } from './replacementData';

/** An eSIM needs no address, so it is ordered from the page of the code. */
export function useESimOrder({ navigation, aemContent, orderReplacementData }: CodeHost) {
  const logs = LogsManager.getInstance();
  const [isRefused, setRefused] = useState(false);
  const { submit, isSending } = useSubmit(simReplacementSubmittedOrderRequest, {
    onSuccess() {
      endJourney(navigation, ScreenMap.SimSwapScreen, ScreenMap.SimSwapOrderConfirmation, {
        offerUrl: codeBlockOf(aemContent).esimConfigs?.simSwapFmvnoSuccessLink,
        isEsim: true,
        orderReplacementData,
      });
      logs.logSimSwapReplacementConfirmation(true);
    },
    onFailure({ message }) {
      setRefused(true);
      logs.logSimSwapReplacementConfirmation(false, message);
    },
  });
  useHeldBackKey(isSending);
  return {
    isSending,
    isRefused,
    closeRefusal: () => setRefused(false),
    place({ msisdn: { msisdn }, reason }: OrderReplacementData) {
      submit({ msisdn, productId: SimType.eSIM, reason: reason.value ?? '' });
    },
  };
}
