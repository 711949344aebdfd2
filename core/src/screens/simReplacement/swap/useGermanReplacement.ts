import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { USER_ADDRESS_CHANGE_OTP } from '@/common/constants/contentTypes';
import { DESimSwapProductName } from '@/common/constants/requestValues';
import { ESimReplacementModalType, SimType } from '@/common/enums/sims';
import type { RootState } from '@/common/store/stateAccess';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import {
  addSimSwapProductIdle,
  addSimSwapProductRequest,
  submitMsisdnValidateForSimSwapRequest,
} from '@/state/apiMinor';
import { CartActions } from '@/state/cart/CartActions';
import { useSubmit } from '@/state/requests/useSubmit';
import { verifyByCode } from '@/state/user/verifyByCode';
import type { OrderReplacementData } from '../journey/replacementData';
import { isOutOfUse } from './replacementRules';
import { type ReplacementFormProps, useReplacementForm } from './useReplacementForm';

const { NONE, EMAIL_CONFIRMATION_DIALOG, EMAIL_UPDATE_DIALOG, PLASTIC_SIM_CONFIRMATION_DIALOG } =
  ESimReplacementModalType;

const productOf = ({ msisdn: { msisdn }, reason }: OrderReplacementData, selectedSimType: string) => ({
  variable: {
    productInput: {
      msisdn,
      product: { sku: reason.value ?? '', name: DESimSwapProductName, simSwapReason: reason.name },
    },
  },
  selectedSim: { selectedSimType, msisdn },
});

/** From the form through a question and a code to the checkout. A card by post is a matter for the help pages. */
export function useGermanReplacement(props: ReplacementFormProps) {
  const { navigation, currentSelectedMsisdn } = props;
  const dispatch = useDispatch();
  const [simType, setSimType] = useState<string>(SimType.eSIM);
  const [isCompatible, setCompatible] = useState(false);
  const [isNumberRefused, setNumberRefused] = useState(false);
  const [openDialogType, setOpenDialogType] = useState<string>(NONE);
  const { afterClosing, onDismiss } = useAfterClosing();
  const phone = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone);
  const codeTexts = useSelector(
    ({ aemMinor }: RootState) => aemMinor.simReplacementVerificationEmail.data?.[USER_ADDRESS_CHANGE_OTP],
  );

  const openCheckout = (msisdn?: string) =>
    moveTo(navigation, 'navigate', ScreenMap.OrderDetailScreen, { msisdn });
  // The record stays for the checkout for as long as the replacement is in the cart.
  const inCart = useSelector(({ apiMinor }: RootState) => apiMinor.addSimSwapProduct);
  useEffect(() => {
    const { msisdn } = inCart.data;
    if (msisdn && msisdn === currentSelectedMsisdn) openCheckout(msisdn);
  }, []);
  const adding = useSubmit(addSimSwapProductRequest, {
    onSuccess: ({ data }) => openCheckout(data.msisdn),
    onFailure(failure) {
      form.tell(failure);
      dispatch(addSimSwapProductIdle());
    },
  });

  const form = useReplacementForm(props, {
    replacesAnyESim: true,
    onCodeSent: (order) =>
      verifyByCode(navigation, {
        msisdn: phone,
        fromSimSwapScreen: true,
        aemSimSwapScreenContent: codeTexts,
        async callBackOTPVerified() {
          // One that was ordered before, and given up, may be for another number.
          await CartActions.removeSimReplacement();
          await adding.submit(productOf(order, simType));
        },
      }),
  });
  const { block, number, error } = form;
  useEffect(() => {
    if (error) LogsManager.getInstance().logSimSwapReplacementError(error);
  }, [error, number?.msisdn]);

  const numberCheck = useSubmit(submitMsisdnValidateForSimSwapRequest, {
    onSuccess: form.sendCode,
    onFailure: (failure) => (isOutOfUse(failure.code) ? setNumberRefused(true) : form.tell(failure)),
  });
  function startOrder() {
    if (!block.validateInactiveExpiredMsisdn) form.sendCode();
    else if (number) numberCheck.submit({ msisdn: number.msisdn });
  }

  /** What follows the main button of each question, and which question the second button shows. */
  const answers: Partial<Record<string, { main(): void; second: string }>> = {
    [PLASTIC_SIM_CONFIRMATION_DIALOG]: {
      main: () => moveTo(navigation, 'navigate', ScreenMap.HelpScreen, { backButton: true }),
      second: NONE,
    },
    [EMAIL_CONFIRMATION_DIALOG]: { main: startOrder, second: EMAIL_UPDATE_DIALOG },
    [EMAIL_UPDATE_DIALOG]: {
      main: () => moveTo(navigation, 'navigate', ScreenMap.UserProfileScreen, { isChangeEmail: true }),
      second: EMAIL_CONFIRMATION_DIALOG,
    },
  };
  const answer = answers[openDialogType];

  const isESim = simType === SimType.eSIM;
  return {
    form,
    simType,
    setSimType,
    tick: isESim ? { isTicked: isCompatible, onChange: setCompatible } : undefined,
    canContinue: form.canContinue && (!isESim || isCompatible) && !numberCheck.isSending && !adding.isSending,
    ask: () =>
      setOpenDialogType(
        simType === SimType.SIM ? PLASTIC_SIM_CONFIRMATION_DIALOG : EMAIL_CONFIRMATION_DIALOG,
      ),
    refusal: { showModal: isNumberRefused, onModalDismiss: () => setNumberRefused(false) },
    dialog: {
      openDialogType,
      setOpenDialogType,
      onDismiss,
      onPressNavigationButton() {
        if (answer) afterClosing(answer.main);
        setOpenDialogType(NONE);
      },
      onPressSecondaryNavButton: () => setOpenDialogType(answer?.second ?? NONE),
    },
  };
}
