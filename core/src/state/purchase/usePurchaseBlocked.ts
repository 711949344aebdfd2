import { useSelector } from 'react-redux';
import { isPurchaseBlocked } from '@/common/purchase/purchaseBlocked';

/** Whether the customer may buy nothing at the moment. */
export const usePurchaseBlocked = (): boolean => useSelector(isPurchaseBlocked);
