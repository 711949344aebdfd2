import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { FMVNO_FREE_SIM } from '@/common/enums/plans';
import { updateIsESIMSelected } from '@/gateway/store/oldActions';
import { generateFreeSimPlanObject } from '@/state/cart/cartPlans';
import type { Reactions } from './explainRefusal';
import { putInBasket } from './putInBasket';

interface FreeSim {
  /** For a number that the customer has and keeps, and not for a further one. */
  isMigration?: boolean;
  /** The number that it is for. Without one, the account's first. */
  phone?: string;
  /** What a further number is to be: an eSIM, and for which phone. */
  isESIM?: boolean;
  phoneBrand?: string;
  phoneModel?: string;
  /** What the page says itself after a refusal of one kind. */
  otherwise?: Reactions;
}

/** Puts a free SIM into the cart before the page opens that takes the order. */
export function useFreeSimOrder() {
  const dispatch = useDispatch();
  const [isAdding, setAdding] = useState(false);
  const [isFull, setFull] = useState(false);

  const order = (openPage: () => void, sim: FreeSim = {}) => {
    const { isMigration = false, phone, isESIM = false, phoneBrand, phoneModel, otherwise } = sim;
    const plan = generateFreeSimPlanObject(FMVNO_FREE_SIM.FREE_SIM);
    if (phone) plan.phone = phone;
    void putInBasket(plan, {
      isMigration,
      isFreeSimOrder: !isMigration,
      setLoading: setAdding,
      goOn() {
        if (!isMigration) dispatch(updateIsESIMSelected(isESIM, phoneBrand, phoneModel));
        openPage();
      },
      otherwise: { ...(!isMigration && { accountFull: () => setFull(true) }), ...otherwise },
    });
  };

  return {
    order,
    isAdding,
    /** The account can't take another number: say so until `closeNotice()`. */
    isFull,
    closeNotice: () => setFull(false),
  };
}
