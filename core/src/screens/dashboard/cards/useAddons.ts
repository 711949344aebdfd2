import { useState } from 'react';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { ONE_SECOND_DELAY } from '@/common/constants/timings';
import { getOfferDataValue } from '@/common/content/offers';
import { EExtraBoltonsStatusId } from '@/common/enums/plans';
import { useLater } from '@/common/hooks/timers';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { changeExtraBoltonsStatusIdle, changeExtraBoltonsStatusRequest } from '@/state/apiUser';
import { useRequestOutcome } from '@/state/useRequestOutcome';
import { SMALL_BUNDLE_MB } from '../model/plans';
import type { AddonItem, PostpaidAddonsContent } from './processAddonItems';

interface AddonsInput {
  aemData?: PostpaidAddonsContent;
  /** An extra has changed, and the customer has read so. */
  onSuccess?(): void;
  /** A discount keeps the extras as they are. */
  cantChangePlanActivePromo?: boolean;
}

const { ACTIVE, PENDING_END } = EExtraBoltonsStatusId;

/** Whether the customer changes to the small plan, which has no extras. */
export function isChangingToSmallPlan({ oldReducer }: RootState): boolean {
  const requests: Dynamic[] = oldReducer.changePlanRequested ?? [];
  const pending = requests.find(({ effectiveDate }) => !effectiveDate);
  return getOfferDataValue(pending?.newPlan) === SMALL_BUNDLE_MB;
}

/** Switches a contract's extras on and off: asks, sends, and tells how it went. */
export function useAddons({ aemData, onSuccess, cantChangePlanActivePromo }: AddonsInput) {
  const msisdn = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone) ?? '';
  const isChangePlanRequestedForDowngrade = useSelector(isChangingToSmallPlan);
  const { later } = useLater();
  const [selected, setSelected] = useState<AddonItem>();
  const [step, setStep] = useState<'idle' | 'asking' | 'sending' | 'done'>('idle');
  const { confirmation, success, cancel } = aemData?.modals ?? {};

  const turnsOn = selected?.statusId !== ACTIVE;
  const successTexts = !turnsOn ? success?.toggleOff : selected?.endDate ? cancel : success?.toggleOn;

  const send = useRequestOutcome(({ apiUser }) => apiUser.changeExtraBoltonsStatus, {
    onSuccess() {
      const logs = LogsManager.getInstance();
      logs.logAutoRenewADDON(turnsOn);
      logs.logPostPaidExtras(turnsOn, selected?.name ?? '');
      setStep('idle');
      // The confirmation has to be gone before the next pop-up comes.
      later(ONE_SECOND_DELAY, () => setStep('done'));
    },
    onFailure: () => setStep('idle'),
    idle: changeExtraBoltonsStatusIdle,
  });

  return {
    isLoading: step === 'sending',
    isConfirmationVisible: step === 'asking',
    confirmationData: turnsOn ? confirmation?.toggleOn : confirmation?.toggleOff,
    openConfirmation(item: AddonItem) {
      setSelected(item);
      setStep('asking');
    },
    closeConfirmation: () => setStep((now) => (now === 'asking' ? 'idle' : now)),
    onConfirmToggle() {
      // The question takes a moment to go, and can be answered twice.
      if (!selected || step !== 'asking') return;
      setStep('sending');
      send(
        changeExtraBoltonsStatusRequest({
          contractId: null,
          msisdn,
          statusId: turnsOn ? ACTIVE : PENDING_END,
          boltonOfferId: Number(selected.offerId),
        }),
      );
    },
    showSuccessModal: step === 'done',
    successTitle: successTexts?.title ?? '',
    successDescription: successTexts?.description ?? '',
    closeSuccessModal() {
      if (step !== 'done') return;
      setStep('idle');
      onSuccess?.();
    },
    isChangePlanRequestedForDowngrade,
    cantChangePlanAlert: cantChangePlanActivePromo ? aemData?.alertMessage?.activeRetentionPromo : undefined,
  };
}
