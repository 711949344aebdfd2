import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { testIDForText } from '@/common/screen/testIds';
import { TVToggleSwitch } from '@/components/choices/TVToggleSwitch';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { refreshed, styles } from './planCardStyles';
import type { PlanRow } from './planRow';
import { getAutoRenewControl, getAutoRenewText } from './renewal';
import type { PlanList } from './usePlanList';

/** Lets a prepaid plan begin anew when it ends. */
export function AutoRenewSection({ plan, list }: { plan: PlanRow; list: PlanList }) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const days = useConfigJs((config) => config.generalLabels);
  const control = getAutoRenewControl(plan, list);
  if (control === 'none') return null;

  const { aemContent: content, aemContentPlanManageScreen: look } = list;
  const isOn = Boolean(plan.recurring?.isAutoRenew);
  const title = content?.autoRenewLabel || 'Automatic Renewal';
  const text =
    control === 'note'
      ? t('renewOfflineDesc')
      : isOn
        ? getAutoRenewText(plan, content, days)
        : content?.autoRenewTurnOnLabel || t('turnOnAutoRenewService');
  const onColor = look?.autoRenewToggleOnColor;
  const outline = look?.autoRenewToggleVariant === 'outline' && (onColor || Theme.secondaryColors.green);

  return (
    <View style={styles.renew}>
      <View style={[styles.line, reskin(ReskinTypes.bg, { color: SemanticColors.bgDisabled })]} />
      <View style={styles.renewRow}>
        <View style={styles.renewTexts}>
          <Text
            {...testIDForText(TEST_IDS.ACTIVEPLANSTATSVPREPAIDNEW_LABEL_AUTORENEW)}
            style={[styles.renewTitle, reskin(ReskinTypes.font, refreshed.strong)]}
          >
            {title}
          </Text>
          <Text
            {...testIDForText(TEST_IDS.ACTIVEPLANSTATSVPREPAIDNEW_LABEL_AUTORENEWTEXT)}
            style={[styles.renewText, reskin(ReskinTypes.font, refreshed.body)]}
          >
            {text}
          </Text>
        </View>
        {control === 'switch' && (
          <TVToggleSwitch
            overrideToggleFlag
            label={`${title}: ${plan.name}`}
            accessibilityID={
              TEST_IDS.AUTORENEW_TOGGLE +
              plan.offerId +
              (isOn
                ? TEST_IDS.DASHBOARD_MYPLANS_TOGGLE_AUTORENEW_ON
                : TEST_IDS.DASHBOARD_MYPLANS_TOGGLE_AUTORENEW_OFF)
            }
            size={10}
            defaultOn={isOn}
            blockToggle={list.blockToggle}
            disabled={list.disableAutoRenewToggle}
            disabledOn={isOn}
            onChangeState={(on) => list.autoRenewSwitchCallback?.(on, plan)}
            {...(outline
              ? { borderWidth: 1, borderColor: outline, switchColor: outline, color: 'transparent' }
              : { color: onColor })}
          />
        )}
      </View>
    </View>
  );
}
