import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { CardText } from '@/components/cards/CardText';
import { cardStyles } from '@/components/cards/cardStyles';
import { TVToggleSwitch } from '@/components/choices/TVToggleSwitch';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { Theme } from '@/theme/palette';
import { styles } from './planCardStyles';
import type { PlanRow } from './planRow';
import { getAutoRenewControl, getAutoRenewText } from './renewal';
import type { PlanList } from './usePlanList';

/** Lets a prepaid plan begin anew when it ends. */
export function AutoRenewSection({ plan, list }: { plan: PlanRow; list: PlanList }) {
  const { t } = useTranslation();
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
      <View style={cardStyles.line} />
      <View style={cardStyles.row}>
        <View style={cardStyles.column}>
          <CardText look="strong" testID={TEST_IDS.ACTIVEPLANSTATSVPREPAIDNEW_LABEL_AUTORENEW}>
            {title}
          </CardText>
          <CardText look="text" testID={TEST_IDS.ACTIVEPLANSTATSVPREPAIDNEW_LABEL_AUTORENEWTEXT}>
            {text}
          </CardText>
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
              : { color: onColor, switchColor: Theme.monochromeColors.white })}
          />
        )}
      </View>
    </View>
  );
}
