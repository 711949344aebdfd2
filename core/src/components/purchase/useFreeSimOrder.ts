import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { ERROR_TYPES } from '@/common/enums/errors';
import { FMVNO_FREE_SIM } from '@/common/enums/plans';
import { isPurchaseBlockedError } from '@/common/purchase/purchaseBlocked';
import { updateGlobalModal, updateIsESIMSelected } from '@/gateway/store/oldActions';
import { CartActions } from '@/state/cart/CartActions';
import { generateFreeSimPlanObject } from '@/state/cart/cartPlans';
import { explainOutage } from './cartOperation';

interface FreeSim {
  /** For a number that the customer has and keeps, and not for a further one. */
  isMigration?: boolean;
  /** The number that it is for. Without one, the account's first. */
  phone?: string;
  /** What a further number is to be: an eSIM, and for which phone. */
  isESIM?: boolean;
  phoneBrand?: string;
  phoneModel?: string;
  /** Takes the place of the general pop-up. */
  onRefused?(message?: string, code?: string): void;
}

/** Puts a free SIM into the cart before the page opens that takes the order. */
export function useFreeSimOrder() {
  const dispatch = useDispatch();
  const [isAdding, setAdding] = useState(false);
  const [isFull, setFull] = useState(false);
  // A second press can come before the first is drawn.
  const isUnderWay = useRef(false);
  // Whoever has gone back meanwhile doesn't want the next page any more, nor what it orders.
  useEffect(
    () => () => {
      isUnderWay.current = false;
    },
    [],
  );

  const order = (openPage: () => void, sim: FreeSim = {}) => {
    const { isMigration = false, phone, isESIM = false, phoneBrand, phoneModel, onRefused } = sim;
    const end = () => {
      isUnderWay.current = false;
      setAdding(false);
    };
    const add = () => {
      const isAwaited = isUnderWay.current;
      end();
      if (!isMigration) dispatch(updateIsESIMSelected(isESIM, phoneBrand, phoneModel));
      if (isAwaited) openPage();
    };
    const refuse = (message?: string, code?: string) => {
      end();
      if (explainOutage(message, code)) return;
      if (code === ERROR_TYPES.NEW_ATTACHMENT_NOT_ALLOWED && !isMigration) setFull(true);
      else if (isPurchaseBlockedError(message)) return;
      else if (onRefused) onRefused(message, code);
      else dispatch(updateGlobalModal(true));
    };
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setAdding(true);
    const plan = generateFreeSimPlanObject(FMVNO_FREE_SIM.FREE_SIM);
    if (phone) plan.phone = phone;
    void CartActions.addProductToCart(plan, add, refuse, false, undefined, isMigration, !isMigration);
  };

  return {
    order,
    isAdding,
    /** The account can't take another number: say so until `closeNotice()`. */
    isFull,
    closeNotice: () => setFull(false),
  };
}
