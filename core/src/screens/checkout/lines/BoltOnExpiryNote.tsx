import { View } from 'react-native';
import { formatDateBill } from '@/common/dates/formatDates';
import { Body } from '@/components/text/Body';
import { CustomTooltip } from '@/components/tooltips/CustomTooltip';
import { getDynamicValues } from '@/content/contentTexts';
import type { DashboardPlan } from '@/gateway/graphql/documents/dashboard';
import { inColor } from '@/theme/contentColors';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { planBehindBoltOn } from './boltOnExpiry';
import { lineStyles } from './LineCard';
import { useLineTexts } from './lineTexts';

/** Tells that a bolt-on ends with the running plan, and when that is. */
export function BoltOnExpiryNote({ plans }: { plans: readonly DashboardPlan[] }) {
  const { boltonExpiryInfo, tooltipText, tooltipBgColor, tooltipTextColor } =
    useLineTexts().boltonExpiryConfigs ?? {};
  const end = planBehindBoltOn(plans)?.expiration;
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
