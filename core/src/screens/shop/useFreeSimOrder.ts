import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { ERROR_TYPES } from '@/common/enums/errors';
import { isPurchaseBlockedError } from '@/common/purchase/purchaseBlocked';
import { updateGlobalModal, updateIsESIMSelected } from '@/gateway/store/oldActions';
import { addFreeSim } from './addFreeSim';

/** Puts a free SIM into the cart before the page opens that takes the order. */
export function useFreeSimOrder() {
  const dispatch = useDispatch();
  const [isAdding, setAdding] = useState(false);
  const [isFull, setFull] = useState(false);

  const order = async (openPage: () => void) => {
    dispatch(updateIsESIMSelected(false));
    setAdding(true);
    const refusal = await addFreeSim();
    setAdding(false);
    if (!refusal) openPage();
    else if (refusal.code === ERROR_TYPES.NEW_ATTACHMENT_NOT_ALLOWED) setFull(true);
    else if (!isPurchaseBlockedError(refusal.message)) dispatch(updateGlobalModal(true));
  };

  return {
    order,
    isAdding,
    /** The account can't take another number: say so until `closeNotice()`. */
    isFull,
    closeNotice: () => setFull(false),
  };
}
