import { SurveyFlow } from '@/common/enums/journeys';
import { PlanType } from '@/common/enums/plans';
import { getSurveyFlow } from '@/common/purchase/surveyFlow';
import type { Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { SurveyPromptOverlay } from '@/screens/support/survey/SurveyPromptOverlay';
import { useSurveyPrompt } from '@/screens/support/survey/useSurveyPrompt';
import type { PaymentConfirmationParams } from '../confirmationParams';
import { orderedIn } from './secondaryCard';

function flowOf(params: PaymentConfirmationParams) {
  if (params.orderId === ScreenMap.PortInVerifyPacScreen) return SurveyFlow.AppPortIn;
  const { items, offerDetails } = orderedIn(params);
  const product = items?.[0]?.product;
  return getSurveyFlow({
    isSimOnlyPlan: product?.isSimOnlyPlan ?? undefined,
    billingType: product?.billingType ?? undefined,
    type: product?.type ?? undefined,
    isFreeSimFlow: params.isFreeSimFlow,
    isTopUpFlow: offerDetails?.[0]?.offerType === PlanType.TOP_UP,
  });
}

/** Asks how the purchase went, where a survey on its kind is due. */
export function ResultSurvey({
  params,
  navigation,
}: {
  params: PaymentConfirmationParams;
  navigation: Navigation;
}) {
  const survey = useSurveyPrompt({ flow: flowOf(params), navigation });
  return <SurveyPromptOverlay {...survey} />;
}
