import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import {
  fetchOrderSimReplacementSimswapeRequest,
  fetchSimReplacementVerificationEmailRequest,
} from '@/content/aemMinor';
import { useContentPage } from '@/content/useContentPage';
import type { SimSwapRequest } from '@/gateway/graphql/documents/simReplacement';
import {
  getCurrentSimSwapRequestRequest,
  getPrfmSimSwapeIdle,
  getPrfmSimSwapeRequest,
} from '@/state/apiMinor';
import type { PendingReplacement } from '@/state/apiMinor/simReplacement';
import { getMultiMsisdnDetailsRequest } from '@/state/apiUser';
import { useRequestOutcome } from '@/state/requests/useRequestOutcome';

/** Replacements that were ordered before. Each form learns of them from a source of its own. */
interface Earlier {
  pending?: PendingReplacement[];
  toActivate?: SimSwapRequest;
}

const isFormWaiting = ({ apiUser, apiMinor, aemMinor, aemPurchase }: RootState, isGerman: boolean) =>
  [
    apiUser.sendOtpToEmail,
    ...(isGerman
      ? [
          apiMinor.submitMsisdnValidateSimSwapRequest,
          apiMinor.addSimSwapProduct,
          apiMinor.activateIdleSimReplacement,
          aemMinor.simReplacementVerifyNewSim,
          aemPurchase.orderConfirmationDetails,
        ]
      : []),
  ].some(({ status }) => status === 'loading');

/** Loads what the forms of a replacement need, anew at each visit. */
export function useSimSwapPage(offerUrl: string | undefined, isGerman: boolean) {
  const dispatch = useDispatch();
  const page = useContentPage(
    (state) => state.aemMinor.orderSimReplacement,
    offerUrl,
    () => fetchOrderSimReplacementSimswapeRequest(offerUrl ?? ''),
  );
  const numbers = useSelector(({ apiUser }: RootState) => apiUser.multiMsisdnDetails);
  const loadNumbers = () => void dispatch(getMultiMsisdnDetailsRequest());

  // Where this can't be learnt the form shows all the same: the back end refuses a second order.
  const [earlier, setEarlier] = useState<Earlier>();
  const askPending = useRequestOutcome((state) => state.apiMinor.getPrfmRequest, {
    onSuccess: ({ data }) => setEarlier({ pending: data?.data ?? undefined }),
    onFailure: () => setEarlier({}),
    idle: getPrfmSimSwapeIdle,
  });
  const askCurrent = useRequestOutcome((state) => state.apiMinor.getCurrentSimSwapRequest, {
    onSuccess: ({ data }) => setEarlier({ toActivate: data.getCurrentSimSwapRequest?.[0] }),
    onFailure: () => setEarlier({}),
  });
  useEffect(() => {
    loadNumbers();
    if (isGerman) {
      askCurrent(getCurrentSimSwapRequestRequest());
      dispatch(fetchSimReplacementVerificationEmailRequest());
    } else askPending(getPrfmSimSwapeRequest());
  }, [isGerman]);

  const isInFront = useIsFocused();
  const isWaiting = useSelector((state: RootState) => isFormWaiting(state, isGerman));
  const known = numbers.data.getMultiMsisdnDetails?.msisdnDetails;
  const account = {
    status: earlier ? numbers.status : ('loading' as const),
    data: earlier && known,
    retry: loadNumbers,
  };
  return { page, account, ...earlier, isBusy: isInFront && isWaiting };
}
