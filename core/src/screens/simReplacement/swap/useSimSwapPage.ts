import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { GET_SIM_SWAPE } from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import {
  fetchOrderSimReplacementSimswapeRequest,
  fetchSimReplacementVerificationEmailRequest,
} from '@/content/aemMinor';
import { useContentPage } from '@/content/useContentPage';
import type { SimSwapRequest } from '@/gateway/graphql/documents/simReplacement';
import { getCurrentSimSwapRequestRequest, getPrfmSimSwapeRequest } from '@/state/apiMinor';
import type { PendingReplacement } from '@/state/apiMinor/simReplacement';
import { getMultiMsisdnDetailsRequest } from '@/state/apiUser';
import { useAsk } from '@/state/requests/useAsk';
import { useCustomer } from '@/state/user/useCustomer';
import type { SimSwapBlock } from './swapContent';

/** Replacements that were ordered before. Each form learns of them from a source of its own. */
interface Earlier {
  pending?: PendingReplacement[];
  waiting?: SimSwapRequest[] | null;
}

const isFormWaiting = ({ apiUser, apiMinor, aemMinor, aemPurchase }: RootState, isGerman?: boolean) =>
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
export function useSimSwapPage(offerUrl: string | undefined, enableSimSwap: boolean | undefined) {
  const dispatch = useDispatch();
  const page = useContentPage(fetchOrderSimReplacementSimswapeRequest, { input: offerUrl });
  const block: SimSwapBlock | undefined = page.data && (page.data[GET_SIM_SWAPE] ?? {});
  // Most links don't say which way a SIM is replaced here. Their page does.
  const isGerman = enableSimSwap ?? (block && Boolean(block.enableSimSwap));
  const numbers = useSelector(({ apiUser }: RootState) => apiUser.multiMsisdnDetails);
  const loadNumbers = () => void dispatch(getMultiMsisdnDetailsRequest());

  // Where this can't be learnt the form shows all the same: the back end refuses a second order.
  const [earlier, setEarlier] = useState<Earlier>();
  const askPending = useAsk(getPrfmSimSwapeRequest, {
    onSuccess: ({ data }) => setEarlier({ pending: data?.data ?? undefined }),
    onFailure: () => setEarlier({}),
  });
  const askCurrent = useAsk(getCurrentSimSwapRequestRequest, {
    onSuccess: ({ data }) => setEarlier({ waiting: data.getCurrentSimSwapRequest }),
    onFailure: () => setEarlier({}),
  });
  useEffect(loadNumbers, []);
  useEffect(() => {
    if (isGerman === undefined) return;
    if (isGerman) {
      askCurrent();
      dispatch(fetchSimReplacementVerificationEmailRequest());
    } else askPending();
  }, [isGerman]);

  const isOnlyNumber = useCustomer((customer) => customer.numbers.length < 2);

  const isInFront = useIsFocused();
  const isWaiting = useSelector((state: RootState) => isFormWaiting(state, isGerman));
  const known = numbers.data.getMultiMsisdnDetails?.msisdnDetails;
  const account = {
    status: earlier || isGerman === undefined ? numbers.status : ('loading' as const),
    data: earlier && known,
    retry: loadNumbers,
  };
  return {
    page,
    account,
    isGerman,
    pending: earlier?.pending,
    /** The SIM that a number only has to switch on. It doesn't keep the account's others from a new one. */
    findWaiting: (msisdn: string | undefined) =>
      earlier?.waiting?.find((request) => isOnlyNumber || request.msisdn === msisdn),
    isBusy: isInFront && isWaiting,
  };
}
