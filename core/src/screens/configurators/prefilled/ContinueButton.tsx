import { useState } from 'react';
import { Button } from '@/components/buttons/Button';
import { ContractSwitchPopup } from '@/components/order/ContractSwitchPopup';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import type { PrefilledBlock } from './prefilledContent';
import type { PrefilledPayment } from './usePrefilledPayment';

/** Starts the payment; where the content wants that, after the customer has agreed to leave prepaid. */
export function ContinueButton({ block, payment }: { block: PrefilledBlock; payment: PrefilledPayment }) {
  const [isAsking, setAsking] = useState(false);
  // Newer prices may come over the question. They pay what they saw when they pressed.
  const [pressed, setPressed] = useState(payment);
  const ask = () => {
    setPressed(payment);
    setAsking(true);
  };
  return (
    <>
      <Button
        capitalize
        disabled={!payment.canContinue}
        accessibilityID={TEST_IDS.AUTOFILLEDPERSONAL_BUTTON_CONTINUE}
        clickEvent={ScreenMap.PaymentsScreen}
        onPress={() => (block.contractSwitch?.enablePopup ? ask() : payment.onClickPayments())}
      >
        {block.ctaContinueLabel}
      </Button>
      <ContractSwitchPopup
        aemData={block.contractSwitch}
        showContractSwitchPopup={isAsking}
        setShowContractSwitchPopup={setAsking}
        onPressAgree={pressed.onClickPayments}
      />
    </>
  );
}
