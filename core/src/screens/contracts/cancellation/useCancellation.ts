import { useState } from 'react';
import { useHeldBackKey } from '@/common/hooks/useHeldBackKey';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { useConfigJs } from '@/content/configJs';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { useCustomer } from '@/state/user/useCustomer';
import { CancellationType } from './cancellationForm';
import { CancellationErrorModal } from './cancellationRequests';
import { useCancellationForm } from './useCancellationForm';
import { useCancellationSubmit } from './useCancellationSubmit';
import { useVerifyCancellation } from './useVerifyCancellation';

/** Leads from the form to the confirmation, and says which pop-up shows on the way. */
export function useCancellation({ navigation, route }: ScreenProps<'CancelContractScreen'>) {
  const selected = useCustomer(({ number }) => number);
  // Another tab may select another number. The contract that ends is that of the number which the page has named.
  const [msisdn, setMsisdn] = useState(route.params?.msisdn ?? selected);
  if (!msisdn && selected) setMsisdn(selected);
  const isOneOfSeveral = useCustomer(({ numbers }) => numbers.length > 1);
  const isOffered = useConfigJs((config) => config.appFeatureFlags?.enablePostpaidCancellation) !== false;
  const [isChoosingDate, setChoosingDate] = useState(false);
  const [wantsToLeave, setWantsToLeave] = useState(false);
  const { afterClosing, onDismiss } = useAfterClosing();

  const form = useCancellationForm();
  const { cancellationType, values } = form;

  const verification = useVerifyCancellation({
    msisdn,
    portOutRequested: values.portOutRequested,
    // The customer may have gone to another tab meanwhile.
    onVerified: () => setChoosingDate(navigation.isFocused()),
  });
  const { possibleEndDate } = verification;
  const submission = useCancellationSubmit({ cancellationType, values, msisdn, possibleEndDate });
  const isBusy = verification.isVerifying || submission.isSubmitting;
  useHeldBackKey(submission.isSubmitting);

  const error = verification.errorModal ?? submission.errorModal;
  /** A sheet keeps its words while it slides away. */
  const [lastError, setLastError] = useState(error);
  if (error && error !== lastError) setLastError(error);

  const dismissErrors = () => {
    verification.dismissError();
    submission.dismissError();
  };
  const actOnError = () => {
    if (error === CancellationErrorModal.MATCH_ERROR) {
      afterClosing(submission.errorModal ? submission.submit : verification.verify);
    } else if (error === CancellationErrorModal.NOT_ELIGIBLE) {
      afterClosing(() => moveTo(navigation, 'navigate', ScreenMap.ContactUsScreen));
    }
    dismissErrors();
  };
  const stay = () => setWantsToLeave(false);
  const leave = () => moveTo(navigation, 'back');

  return {
    msisdn,
    isOneOfSeveral,
    form,
    submission,
    isBusy,
    canContinue: form.isContinueEnabled && isOffered && !isBusy,
    onContinue: cancellationType === CancellationType.SCHEDULED_END ? verification.verify : submission.submit,
    onBack: () => (form.hasUnsavedChanges && !submission.isConfirmed ? setWantsToLeave(true) : leave()),

    dateModal: {
      isVisible: isChoosingDate,
      possibleEndDate,
      dateOption: values.dateOption,
      preferredDate: values.preferredDate,
      onSelectOption: form.setDateOption,
      onSelectPreferredDate: form.setPreferredDate,
      onClose: () => setChoosingDate(false),
      onConfirm() {
        setChoosingDate(false);
        submission.submit();
      },
    },
    lastError,
    errorSheet: {
      isVisible: error !== undefined,
      onPrimary: actOnError,
      onSecondary: lastError === CancellationErrorModal.MATCH_ERROR ? undefined : dismissErrors,
      onClose: dismissErrors,
      onDismiss,
    },
    leaveSheet: {
      isVisible: wantsToLeave && !error && !isChoosingDate && !submission.isConfirmed,
      onPrimary: stay,
      onSecondary() {
        afterClosing(leave);
        stay();
      },
      onClose: stay,
      onDismiss,
    },
  };
}
