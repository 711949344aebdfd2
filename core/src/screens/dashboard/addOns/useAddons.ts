import { useSelector } from 'react-redux';
import { isChangingToSmallPlan } from '@/screens/plans/extras/smallPlan';
import { useExtraSwitch } from '@/screens/plans/extras/useExtraSwitch';
import type { AddonItem, PostpaidAddonsContent } from './processAddonItems';

interface AddonsInput {
  aemData?: PostpaidAddonsContent;
  /** An extra has changed, and the customer has read so. */
  onSuccess?(): void;
  /** A discount keeps the extras as they are. */
  cantChangePlanActivePromo?: boolean;
}

/** What the card of a contract's extras asks and says when one is switched on or off. */
export function useAddons({ aemData, onSuccess, cantChangePlanActivePromo }: AddonsInput) {
  const isChangePlanRequestedForDowngrade = useSelector(isChangingToSmallPlan);
  const { step, turnsOn, extra, ask, cancel, confirm, close } = useExtraSwitch<AddonItem>();
  const { confirmation, success, cancel: undone } = aemData?.modals ?? {};
  const successTexts = !turnsOn ? success?.toggleOff : extra?.endDate ? undone : success?.toggleOn;

  return {
    isLoading: step === 'sending',
    isConfirmationVisible: step === 'asking',
    confirmationData: turnsOn ? confirmation?.toggleOn : confirmation?.toggleOff,
    openConfirmation: ask,
    closeConfirmation: cancel,
    onConfirmToggle: confirm,
    showSuccessModal: step === 'done',
    successTitle: successTexts?.title ?? '',
    successDescription: successTexts?.description ?? '',
    closeSuccessModal() {
      if (step !== 'done') return;
      close();
      onSuccess?.();
    },
    isChangePlanRequestedForDowngrade,
    cantChangePlanAlert: cantChangePlanActivePromo ? aemData?.alertMessage?.activeRetentionPromo : undefined,
  };
}
