import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { ERROR_TYPES } from '@/common/enums/errors';
import { FMVNO_FREE_SIM } from '@/common/enums/plans';
import { isPurchaseBlockedError } from '@/common/purchase/purchaseBlocked';
import { explainLostConnection } from '@/components/purchase/cartOperation';
import { updateGlobalModal, updateIsESIMSelected } from '@/gateway/store/oldActions';
import { CartActions } from '@/state/cart/CartActions';
import { generateFreeSimPlanObject } from '@/state/cart/cartPlans';

/** Puts a free SIM into the cart before the page opens that takes the order. */
export function useFreeSimOrder() {
  const dispatch = useDispatch();
  const [isAdding, setAdding] = useState(false);
  const [isFull, setFull] = useState(false);

  const order = (openPage: () => void) => {
    const add = () => {
      setAdding(false);
      openPage();
    };
    const refuse = (message?: string, code?: string) => {
      setAdding(false);
      if (explainLostConnection(message)) return;
      if (code === ERROR_TYPES.NEW_ATTACHMENT_NOT_ALLOWED) setFull(true);
      else if (!isPurchaseBlockedError(message)) dispatch(updateGlobalModal(true));
    };
    dispatch(updateIsESIMSelected(false));
    setAdding(true);
    const plan = generateFreeSimPlanObject(FMVNO_FREE_SIM.FREE_SIM);
    void CartActions.addProductToCart(plan, add, refuse, false, undefined, false, true);
  };

  return {
    order,
    isAdding,
    /** The account can't take another number: say so until `closeNotice()`. */
    isFull,
    closeNotice: () => setFull(false),
  };
}
