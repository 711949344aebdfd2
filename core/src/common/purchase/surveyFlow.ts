import { SurveyFlow } from '@/common/enums/journeys';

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
  if (billingType !== 'PREPAID') return undefined;
  if (type === 'BUNDLE') return isSimOnlyPlan ? SurveyFlow.AppSimOnlyFlow : SurveyFlow.AppRoamingAddOn;
  return type === 'BOLTON' && !isSimOnlyPlan ? SurveyFlow.AppAddOns : undefined;
}
