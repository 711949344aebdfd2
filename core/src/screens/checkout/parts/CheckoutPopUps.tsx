import { SurveyFlow } from '@/common/enums/journeys';
import { escapeHtml } from '@/common/html/build';
import { toContentUrl } from '@/common/links/url';
import { BottomSheetModalBrf } from '@/components/kit/BottomSheetModalBrf';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { ContractSwitchPopup } from '@/components/order/ContractSwitchPopup';
import { getDynamicValues } from '@/content/contentTexts';
import { SurveyPromptOverlay } from '@/screens/support/survey/SurveyPromptOverlay';
import { useSurveyPrompt } from '@/screens/support/survey/useSurveyPrompt';
import { ButtonVariant } from '@/theme/designSystemVariants';
import { nameOfLine, removeLine, removeReplacementSim } from '../basket/removal';
import { reportDuplicateAnswer } from '../checkoutEvents';
import { CancelationModal } from '../lines/CancelationModal';
import { onPressAgree, showPaymentModal } from '../paying/payButton';
import { payOnce } from '../paying/payOnce';
import type { CheckoutView } from '../useCheckout';
import { CallCreditPopUp } from './CallCreditPopUp';

/** All that may come over the checkout. */
export function CheckoutPopUps(view: CheckoutView) {
  const { order, state, checkout } = view;
  return (
    <>
      <CallCreditPopUp {...view} />
      <RemovalQuestion {...view} />
      <DuplicateWarning {...view} />
      <ContractSwitchPopup
        aemData={order.contractSwitch}
        showContractSwitchPopup={state.popUp === 'contractSwitch'}
        setShowContractSwitchPopup={() => checkout.tell({ type: 'popUpClosed' })}
        onPressAgree={() => payOnce(checkout, onPressAgree)}
      />
      <RemovalSurvey {...view} />
    </>
  );
}

function RemovalQuestion({ order, state: { popUp, lineToRemove }, checkout }: CheckoutView) {
  const close = () => checkout.tell({ type: 'popUpClosed' });
  const remove = () => {
    // The sheet still takes presses while it slides out.
    if (!checkout.state().popUp) return;
    close();
    void (lineToRemove ? removeLine(checkout, lineToRemove) : removeReplacementSim(checkout));
  };
  return (
    <CancelationModal
      isVisible={popUp === 'removal'}
      aemContent={order.texts}
      planName={nameOfLine(lineToRemove, order)}
      onPressYes={remove}
      onPressNo={close}
    />
  );
}

/** The same was bought a short while ago. */
function DuplicateWarning({ order, state, checkout }: CheckoutView) {
  const { afterClosing, onDismiss } = useAfterClosing();
  const texts = order.texts.duplicatePurchaseWarningModel ?? {};
  const icon = texts.icon && toContentUrl(texts.icon);
  // The sheet tells of its closing also after one of its buttons: the first answer counts.
  const answer = (given: Parameters<typeof reportDuplicateAnswer>[0]) => () => {
    if (checkout.state().popUp !== 'duplicate') return;
    checkout.tell({ type: 'popUpClosed' });
    reportDuplicateAnswer(given);
    if (given === 'proceedpayment') afterClosing(() => payOnce(checkout, showPaymentModal));
  };
  return (
    <BottomSheetModalBrf
      isVisible={state.popUp === 'duplicate'}
      onClose={answer('close')}
      onDismiss={onDismiss}
      icon={icon ? { uri: icon } : undefined}
      title={texts.title}
      isHtmlDescription
      description={getDynamicValues(texts.description, [escapeHtml(texts.timeWindowHours)])}
      buttons={{
        primaryCta: {
          variant: ButtonVariant.Primary,
          children: texts.continueCta?.text,
          onPress: answer('proceedpayment'),
        },
        secondaryCta: {
          variant: ButtonVariant.OutlinePrimary,
          children: texts.cancelCta?.text,
          onPress: answer('reviewmycart'),
        },
      }}
    />
  );
}

/** Asks why a line was taken out. */
function RemovalSurvey({ state, checkout: { navigation } }: CheckoutView) {
  const flow = state.hasRemovedLine ? SurveyFlow.AppCartRemoveProduct : undefined;
  const survey = useSurveyPrompt({ flow, navigation });
  return <SurveyPromptOverlay {...survey} />;
}
