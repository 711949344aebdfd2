import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import type { Dynamic } from '@/common/types/dynamic';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { PlanDialog } from '../PlanDialog';

export interface RenewSuccessConfirmationModalProps {
  show: boolean;
  /** Also for every other way out. */
  onPressClose(): void;
  /** The dialog has gone: only then is there room for a question about the app. */
  onDismiss?(): void;
  /** The plans block of the dashboard's page. */
  aemContent?: Dynamic;
}

/** Tells that the renewal of a plan was changed. */
export function RenewSuccessConfirmationModal({
  show,
  onPressClose,
  onDismiss,
  aemContent,
}: RenewSuccessConfirmationModalProps) {
  const { t } = useTranslation();
  return (
    <PlanDialog
      show={show}
      onClose={onPressClose}
      onDismiss={onDismiss}
      icon={<View testID={TEST_IDS.SUCCES_TICK_ICON}>{iconMapping.SuccessTick}</View>}
      title={aemContent?.successDialogTitle || t('renewSuccessDialogTitle')}
      description={aemContent?.successDialogDescription || t('renewSuccessDialogDescription')}
      buttons={[
        {
          outline: true,
          children: aemContent?.successDialogButton || t('renewSuccessDialogButton'),
          onPress: onPressClose,
          clickEvent: CLICK_EVENTS.RENEWSUCCESS_CLOSE,
          accessibilityID: TEST_IDS.DASHBOARD_AUTORENEW_CONFIRMATION_OVERLAY_BUTTON_CLOSE,
        },
      ]}
    />
  );
}
