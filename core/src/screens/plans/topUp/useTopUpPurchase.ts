import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { PlanType } from '@/common/enums/plans';
import { tellFailure } from '@/common/errors/toasts';
import { convertHtmlUrlToJson } from '@/common/links/contentAddress';
import type { RootState } from '@/common/store/stateAccess';
import { buyOffer } from '@/components/purchase/cartOperation';
import { explainAddOn, quote, type Reaction } from '@/components/purchase/explainRefusal';
import { putInBasket } from '@/components/purchase/putInBasket';
import { fetchNLPopUpContentRequest } from '@/content/aemMinor';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { onAppStateChange } from '@/platform/device/appState';
import { toast } from '@/platform/screen/toast';
import { checkUserEligibilityRequest } from '@/state/apiUser';
import { cartErrorMessage } from '@/state/cart/cartErrorMessage';
import type { CartPlan } from '@/state/cart/cartPlans';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import type { RequestRecord } from '@/state/requests/requestRecords';
import { useAsk } from '@/state/requests/useAsk';
import {
  fragmentAddressOf,
  type JoinedOffer,
  type OfferBlock,
  type TextBlock,
  type TopUpBlock,
  toCartLine,
  typeOf,
} from './topUpOffers';
import type { TopUpVariant } from './variants';

/** One press on an offer, until its line is in the cart or the purchase has ended otherwise. */
interface Purchase {
  row: OfferBlock;
  offer: JoinedOffer;
  line: CartPlan;
  /** Of the pop-up that comes before the cart. */
  popUpAddress?: string;
}

/** An offer before it is bought, or what a text has more to tell. */
type PopUp = { purchase: Purchase; planData: TopUpBlock[] } | { purchase?: undefined; planData: TextBlock };

const isCredit = ({ displayType }: CartPlan) => displayType === PlanType.NL_TopUp_tuvoraone;

const showFailure = ({ kind, code }: RequestRecord) => tellFailure({ kind, code });

/** The road from a row to the checkout: may the number have it, the offer's pop-up, the cart. */
export function useTopUpPurchase(variant: TopUpVariant, navigation: Navigation) {
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const { isPostpaidMultiMsisdnEnabled } = usePostpaidMultiMsisdn();
  // A second press can come before the first is drawn, so state would be too late.
  const running = useRef<Purchase>(undefined);
  const [isBusy, setBusy] = useState(false);
  const [verdict, setVerdict] = useState<RequestRecord>();
  const [popUp, setPopUp] = useState<PopUp>();
  const [refusedRow, setRefusedRow] = useState<OfferBlock>();
  const [shown, setShown] = useState<'popUp' | 'refusal'>();

  const run = (purchase: Purchase | undefined) => {
    running.current = purchase;
    setBusy(Boolean(purchase));
    // The failure of an earlier try would stand over this one's success.
    if (purchase) toast.hide();
  };
  const end = () => run(undefined);
  const hide = () => setShown(undefined);
  const show = (next: PopUp) => {
    setPopUp(next);
    setShown('popUp');
  };

  function addproducttoCart(purchase: Purchase) {
    if (variant.asksForNumber && isPostpaidMultiMsisdnEnabled) {
      end();
      buyForOneOfSeveral(purchase.line, navigation);
      return;
    }
    run(purchase);
    void addAndCheckOut(purchase.line, navigation, end);
  }

  const aemFetch = useAsk(fetchNLPopUpContentRequest, {
    onSuccess({ data }) {
      const purchase = running.current;
      end();
      if (purchase && isFocused) show({ purchase, planData: Array.isArray(data) ? data : [] });
    },
    onFailure: showFailure,
    onEnd: (status) => status !== 'success' && end(),
  });

  const checkEligibility = useAsk(checkUserEligibilityRequest, {
    onSuccess: setVerdict,
    onFailure: setVerdict,
    onEnd: (status) => status === 'idle' && end(),
  });

  function refuse({ row, line }: Purchase) {
    end();
    if (variant.explains === 'all' || line.type === PlanType.BOLT_ON) {
      setRefusedRow(row);
      setShown('refusal');
    } else store.dispatch(updateGlobalModal(true));
  }

  /** Without an answer credit and pop-ups go on: the cart checks again. */
  function goOn(purchase: Purchase, answer: RequestRecord) {
    const isAnswered = answer.status === 'success';
    if (isAnswered && !answer.data.checkUserEligibility?.eligible) refuse(purchase);
    else if (purchase.popUpAddress) {
      aemFetch(convertHtmlUrlToJson(purchase.popUpAddress));
    } else if (isAnswered || isCredit(purchase.line)) addproducttoCart(purchase);
    else {
      end();
      showFailure(answer);
    }
  }

  // An answer that comes behind another page waits for the customer's return.
  useEffect(() => {
    if (!verdict || !isFocused) return;
    setVerdict(undefined);
    if (running.current) goOn(running.current, verdict);
  }, [verdict, isFocused]);

  useEffect(() => {
    if (!isFocused) return hide();
    return onAppStateChange((state) => {
      if (state === 'active') setShown((what) => (what === 'popUp' ? undefined : what));
    });
  }, [isFocused]);

  return {
    isBusy,
    shown,
    popUp,
    refusedRow,
    hide,
    onPressState(row: OfferBlock, offer: JoinedOffer | undefined, displayType: string) {
      if (running.current) return;
      if (row.badgeText) return moveTo(navigation, 'navigate', ScreenMap.PostPaidScreenNL);
      if (!offer) return;
      const user = store.getState().oldReducer.userDetails;
      const line = toCartLine(offer, displayType, variant.boltOnsFor.includes(user?.planType));
      run({ row, offer, line, popUpAddress: isCredit(line) ? undefined : fragmentAddressOf(offer) });
      checkEligibility({ msisdn: user?.phone, productId: line.id });
    },
    popUpOpen: (planData: TextBlock) => show({ planData }),
    displayType: popUp?.purchase ? typeOf(popUp.purchase.offer) : '',
    /** For the purchase button of the pop-up, once that has gone. */
    buyShownOffer() {
      if (popUp?.purchase && !running.current) addproducttoCart(popUp.purchase);
    },
  };
}

function buyForOneOfSeveral(plan: CartPlan, navigation: Navigation) {
  void buyOffer({ plan, navigation, isMultiMsisdnPostpaid: true });
}

const quoteWithCode: Reaction = (refusal) => quote(refusal, refusal.code);

/** An extra that the contract has already is explained as everywhere else. */
const tellRefusal: Reaction = (refusal, plan) => {
  if (refusal.code === cartErrorMessage.ALREADY_SUBSCRIBED) explainAddOn(refusal, plan);
  else quoteWithCode(refusal, plan);
};

const addAndCheckOut = (line: CartPlan, navigation: Navigation, onEnd: () => void) =>
  putInBasket(line, {
    navigation,
    otherwise: { notEligible: quoteWithCode, queue: quoteWithCode, other: tellRefusal },
    goOn: () => moveTo(navigation, 'navigate', ScreenMap.OrderDetailScreen),
  }).finally(onEnd);
