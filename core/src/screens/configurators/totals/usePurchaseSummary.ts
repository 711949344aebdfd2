import { shallowEqual, useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { getPurchaseSummary, type OrderLabels, type SelectedProduct } from './purchaseSummary';

/** The lines of the order, which follow the cart: a voucher may lower the fee. */
export const usePurchaseSummary = (labels: OrderLabels | undefined, selectedProduct?: SelectedProduct) =>
  useSelector(
    (state: RootState) => getPurchaseSummary(labels, selectedProduct, state),
    (rows, next) => rows.length === next.length && rows.every((row, index) => shallowEqual(row, next[index])),
  );
