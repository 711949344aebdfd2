import { FailurePlanPopUp } from './FailurePlanPopUp';
import type { useFreeSimOrder } from './useFreeSimOrder';

type FreeSimOrder = Pick<ReturnType<typeof useFreeSimOrder>, 'isFull' | 'closeNotice'>;

/** Says that the account holds as many numbers as it may. */
export const FullAccountPopUp = ({ isFull, closeNotice }: FreeSimOrder) => (
  <FailurePlanPopUp
    isFreeSimFlow
    isVisible={isFull}
    onClose={closeNotice}
    onPressClose={closeNotice}
    onPressNavigationButton={closeNotice}
  />
);
