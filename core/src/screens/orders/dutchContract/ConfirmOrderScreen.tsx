/*
 * Shows the order of a Dutch contract for a last check and starts its payment. ContractStep draws
 * the page, and two blocks are supplied from here: who signs, and the payment with its terms.
 * Payment and the summary PDF each have a hook of their own, and while either is at work the whole
 * step is marked busy. The cart, the personal data and the address all come from the route's
 * parameters.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { GET_PAYMENT_SUMMARY_NL, GET_PERSONAL_SUMMARY } from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import { TEST_IDS } from '@/components/testIds';
import { fetchOrderDetailContentRequest, fetchOrderFailedContentRequest } from '@/content/aemPurchase';
import { useContentPage } from '@/content/useContentPage';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { ContractStep } from './ContractStep';
import { analyticsItemsOf } from './contractOrder';
import {
  PaymentSummary,
  type PaymentSummaryTexts,
  PersonalSummary,
  type PersonalSummaryTexts,
} from './reviewCards';
import { signerOf, useContractPayment } from './useContractPayment';
import { useContractSummaryPdf } from './useContractSummaryPdf';

/** The last step of the order of a Dutch contract: check, agree and pay. */
export function ConfirmOrderScreen(screen: ScreenProps<'ConfirmOrderScreenNL'>) {
  const { navigation } = screen;
  // Any of the three can be undefined here, so the code below checks them before use.
  const { cartData, personalData, address } = screen.route.params ?? {};
  const user = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails);
  const page = useContentPage(fetchOrderDetailContentRequest, {
    input: ScreenMap.ConfirmOrderScreenNL,
    always: true,
  });
  // So that a failed payment is told without a wait.
  useContentPage(fetchOrderFailedContentRequest, { always: true });
  const { onClickPayments, isChecking } = useContractPayment(screen);
  // The texts for the PDF are those of the payment block, and are undefined until the page has
  // loaded.
  const summaryPdf = useContractSummaryPdf(navigation, page.data?.[GET_PAYMENT_SUMMARY_NL]);

  const isFocused = useIsFocused();
  // Runs on each gain of focus, so coming back from a later screen or from editing logs the
  // checkout again. Losing focus logs nothing.
  useEffect(() => {
    if (isFocused) LogsManager.getInstance().log(analyticsItemsOf(cartData), LogType.CHECKOUT);
  }, [isFocused]);

  return (
    <ContractStep
      navigation={navigation}
      page={page}
      blocks={page.dataArray}
      cartData={cartData}
      isBusy={summaryPdf.isLoading || isChecking}
      fallbackText="Confirm Order"
      fallbackStep={2}
      footnoteId="text-9c02fc7fca"
      summaryTestID={TEST_IDS.CONFIRMORDER}
      ownBlocks={{
        // The signer is worked out from the stored user, the cart and the personal data together.
        // If either of the last two is missing, the stored user is shown as it is. Editing goes
        // back to the personal details with the same cart, which that screen needs as its
        // parameter.
        [GET_PERSONAL_SUMMARY]: (block) => (
          <PersonalSummary
            texts={block as PersonalSummaryTexts}
            user={cartData && personalData ? signerOf(user, cartData, personalData) : user}
            address={address}
            onEdit={() =>
              cartData && moveTo(navigation, 'navigate', ScreenMap.PersonalDetailsScreenNL, { cartData })
            }
          />
        ),
        // PaymentSummary keeps its button disabled until the terms are accepted, and nothing about
        // the acceptance reaches onClickPayments.
        [GET_PAYMENT_SUMMARY_NL]: (block) => (
          <PaymentSummary
            texts={block as PaymentSummaryTexts}
            onPay={onClickPayments}
            onOpenSummary={() => cartData && summaryPdf.open(cartData.orderItems)}
          />
        ),
      }}
    />
  );
}
