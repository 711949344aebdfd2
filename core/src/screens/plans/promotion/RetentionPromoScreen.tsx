import { useTranslation } from 'react-i18next';
import {
  CHANGE_PLAN_SUCCESS,
  GET_PAYMENT_METHODS_CONTENT,
  RETENTION_PROMO_COMPONENT,
} from '@/common/constants/contentTypes';
import { usePatience } from '@/common/hooks/usePatience';
import { toContentUrl } from '@/common/links/url';
import { Button } from '@/components/buttons/Button';
import { Screen } from '@/components/layout/Screen';
import { FailurePlanPopUp } from '@/components/purchase/FailurePlanPopUp';
import {
  fetchRetentionPromoConfirmationContentRequest,
  fetchRetentionPromoContentRequest,
  fetchRetentionPromoCPAFailureContentRequest,
} from '@/content/aemOffers';
import { fetchPaymentMethodsContentRequest } from '@/content/aemUser';
import { useContentPage } from '@/content/useContentPage';
import type { ScreenProps } from '@/navigation/moveTo';
import {
  RetentionPromoHeaderView,
  RetentionPromoNoActionNeededView,
  RetentionPromoSuccessSurveyView,
} from './offerViews';
import { SEGMENT } from './promotionConstants';
import type { CardContent, PromotionContent } from './promotionContent';
import { asksForMethod, asksToRenew, offerTexts } from './promotionRules';
import { RetentionPromoAddCpaView, RetentionPromoAutoRenewalView } from './stepViews';
import { usePendingPromotion } from './usePendingPromotion';
import { usePromotionSteps } from './usePromotionSteps';

/** The page's own texts, and those that it can do without. */
function usePromotionPages(isDone: boolean) {
  const page = useContentPage(fetchRetentionPromoContentRequest, { always: true });
  const failure = useContentPage(fetchRetentionPromoCPAFailureContentRequest);
  const methods = useContentPage(fetchPaymentMethodsContentRequest, { always: true, stays: true });
  const thanks = useContentPage(fetchRetentionPromoConfirmationContentRequest, { when: isDone });
  const isAwaited = usePatience([methods, thanks].some(({ status, data }) => status === 'loading' && !data));
  const content: PromotionContent = page.data?.[RETENTION_PROMO_COMPONENT] ?? {};
  const failureCard: CardContent = failure.data?.[CHANGE_PLAN_SUCCESS] ?? {};
  const thanksCard: CardContent = thanks.data?.[CHANGE_PLAN_SUCCESS] ?? {};
  return {
    page,
    content,
    failureCard,
    thanksCard,
    methodTexts: methods.data?.[GET_PAYMENT_METHODS_CONTENT] ?? {},
    isAwaited,
  };
}

/** A discount on the coming renewals of a prepaid plan. It asks only for what those renewals still lack. */
export function RetentionPromoScreen({ navigation }: ScreenProps<'RetentionPromoScreen'>) {
  const { t } = useTranslation();
  const pending = usePendingPromotion(navigation);
  const steps = usePromotionSteps(navigation, pending);
  const isDone = steps.stage === 'done';
  const { page, content, failureCard, thanksCard, methodTexts, isAwaited } = usePromotionPages(isDone);
  const view =
    pending && !isAwaited
      ? { ...pending, content, offer: offerTexts(pending.promotion, pending.planDetail) }
      : undefined;

  return (
    <Screen
      title={content.appTitle}
      ground="tinted"
      page={[page, { status: view ? 'success' : 'loading', data: view, retry() {} }]}
      isBusy={steps.stage === 'sending'}
    >
      {view && isDone && <RetentionPromoSuccessSurveyView card={thanksCard} offer={view.offer} />}
      {view && !isDone && (
        <>
          <RetentionPromoHeaderView {...view} />
          {asksToRenew(view.segment) && (
            <RetentionPromoAutoRenewalView
              {...view}
              switchToggle={steps.switchToggle}
              setSwitchToggle={steps.setSwitchToggle}
            />
          )}
          {asksForMethod(view.segment) && (
            <RetentionPromoAddCpaView
              {...view}
              methodTexts={methodTexts}
              disabled={asksToRenew(view.segment) && !steps.switchToggle}
              onAdd={steps.addMethod}
            />
          )}
          {view.segment === SEGMENT.A ? (
            <RetentionPromoNoActionNeededView {...view} />
          ) : (
            <Button disabled={steps.isConfirmOff} onPress={steps.handleSubmit}>
              {content.confirmButtonProps?.text}
            </Button>
          )}
        </>
      )}
      <FailurePlanPopUp
        isCPAFailure
        isHtmlContent
        isVisible={steps.isFailureShown}
        onClose={steps.closeFailure}
        CPAFailureSvgUri={toContentUrl(failureCard.image?.src) ?? undefined}
        title={failureCard.title || t('somethingWentWrong')}
        description={failureCard.description || t('tryAgain')}
      />
    </Screen>
  );
}
