import { SurveyFlow } from '@/common/enums/journeys';
import { isPrepaidType } from '@/common/user/planType';

interface BoughtProduct {
  isSimOnlyPlan?: boolean;
  billingType?: string;
  type?: string;
  isFreeSimFlow?: boolean;
  isTopUpFlow?: boolean;
}

type Survey = (typeof SurveyFlow)[keyof typeof SurveyFlow];

/** Which survey follows a purchase, if any. */
export function getSurveyFlow({
  isSimOnlyPlan,
  billingType,
  type,
  isFreeSimFlow,
  isTopUpFlow,
}: BoughtProduct): Survey | undefined {
  if (isFreeSimFlow) return SurveyFlow.AppFreeSim;
  if (isTopUpFlow) return SurveyFlow.AppTopUp;
  if (!isPrepaidType(billingType)) return undefined;
  if (type === 'BUNDLE') return isSimOnlyPlan ? SurveyFlow.AppSimOnlyFlow : SurveyFlow.AppRoamingAddOn;
  return type === 'BOLTON' && !isSimOnlyPlan ? SurveyFlow.AppAddOns : undefined;
}
