import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NOTIFICATIONS_OLDER_DATE } from '@/common/constants/limits';
import { formatDateBill } from '@/common/dates/formatDates';
import { PlanType } from '@/common/enums/plans';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import { isUserHasMultipleSims } from '@/common/user/userState';
import { Body } from '@/components/text/Body';
import { CustomTooltip } from '@/components/tooltips/CustomTooltip';
import { useConfigJs } from '@/content/configJs';
import { getDynamicValues } from '@/content/contentTexts';
import { getDashboardDataRequest } from '@/state/apiUser';
import type { CartPlan } from '@/state/cart/cartPlans';
import { inColor } from '@/theme/contentColors';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { planBehindBoltOn } from './boltOnExpiry';
import { lineStyles } from './LineCard';
import { useLineTexts } from './lineTexts';

/** The plans of a line's number. Only those of the selected one are known. */
function usePlansOfNumber(phone: string | undefined) {
  const dispatch = useDispatch();
  const user = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails);
  const days = useConfigJs((config) => config.appDaysToKeepNotification) || NOTIFICATIONS_OLDER_DATE;
  const msisdn = user?.phone;
  const refresh = useEffectEvent((number: string) =>
    dispatch(
      getDashboardDataRequest({
        isPrepaid: user?.planType === PlanType.PRE_PAID,
        variables: { msisdn: number, forceRefresh: false, numberOfDaysToKeepTheNotificationMessage: days },
      }),
    ),
  );
  useEffect(() => {
    if (msisdn && isUserHasMultipleSims()) refresh(msisdn);
  }, [msisdn]);
  const plans = useSelector(dashboardSnapshot)?.plans;
  return !phone || phone === msisdn ? plans : undefined;
}

/** Tells that a bolt-on ends with the running plan, and when that is. */
export function BoltOnExpiryNote({ phone }: Partial<CartPlan>) {
  const { boltonExpiryInfo, tooltipText, tooltipBgColor, tooltipTextColor } =
    useLineTexts().boltonExpiryConfigs ?? {};
  const end = planBehindBoltOn(usePlansOfNumber(phone) ?? [])?.expiration;
  // The refreshed look has its own text colour, which the content's ground may not suit.
  const hasOwnColors = !useReskinStyle()(ReskinTypes.isEnabled);
  if (!end || !boltonExpiryInfo) return null;
  return (
    <View style={lineStyles.row}>
      <Body size="small" tone="muted" style={{ flexShrink: 1 }}>
        {getDynamicValues(boltonExpiryInfo, [formatDateBill(end, 'DD MMM YYYY')])}
      </Body>
      <CustomTooltip
        tooltipText={tooltipText || 'Your add-on will expire at the same time as your active SIM only plan.'}
        showDefaultInfoIcon
        showCrossIcon
        crossButtonColor={hasOwnColors ? tooltipTextColor : undefined}
        contentStyle={hasOwnColors && tooltipBgColor ? { backgroundColor: tooltipBgColor } : undefined}
        tooltipTextStyle={inColor(tooltipTextColor)}
      />
    </View>
  );
}
