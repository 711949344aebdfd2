import { useTranslation } from 'react-i18next';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import type { Dynamic } from '@/common/types/dynamic';
import { AutoTopUpSvg } from '@/components/icons/things';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { PlanDialog } from '../PlanDialog';

export interface AutoRenewConfirmationModalProps {
  show: boolean;
  onPressConfirm(): void;
  /** Also for every other way out. */
  onPressCancel(): void;
  /** The plans block of the dashboard's page. */
  aemContent?: Dynamic;
}

/** Asks whether a plan shall really end, before its renewal is switched off. */
export function AutoRenewConfirmationModal({
  show,
  onPressConfirm,
  onPressCancel,
  aemContent,
}: AutoRenewConfirmationModalProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  return (
    <PlanDialog
      show={show}
      onClose={onPressCancel}
      icon={
        <AutoTopUpSvg
          width={38}
          height={54}
          color={reskin(ReskinTypes.color, { color: SemanticColors.iconLink })}
        />
      }
      title={aemContent?.confirmationDialogTitle || t('tuvoraMobilePlanService')}
      description={aemContent?.confirmationDialogDescription || t('tuvoraMobilePlanDesc')}
      buttons={[
        {
          children: aemContent?.confirmationDialogConfirmButtonLabel || t('confirmButton'),
          onPress: onPressConfirm,
          clickEvent: CLICK_EVENTS.AUTORENEW_CONFIRM,
          accessibilityID: TEST_IDS.DASHBOARD_AUTOTOPUP_OVERLAY_BUTTON_SAVE,
        },
        {
          outline: true,
          children: aemContent?.confirmationDialogCancelButtonLabel || t('cancelButton'),
          onPress: onPressCancel,
          clickEvent: CLICK_EVENTS.AUTORENEW_CANCEL,
          accessibilityID: TEST_IDS.DASHBOARD_AUTOTOPUP_OVERLAY_BUTTON_GOBACK,
        },
      ]}
    />
  );
}
