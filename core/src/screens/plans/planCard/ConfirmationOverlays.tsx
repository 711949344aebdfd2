import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { ElectricityIconSVG } from '@/components/icons/things';
import { BottomSheetModalBrf } from '@/components/kit/BottomSheetModalBrf';
import { ConfirmationPopUp } from '@/components/purchase/ConfirmationPopUp';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { ButtonVariants } from '@/theme/designSystemVariants';
import type { PlanList } from './usePlanList';

/** Asks before an add-on ends, or stays after all. */
export function AddonConfirmation({ addons }: Pick<PlanList, 'addons'>) {
  const { title, description, confirmLabel, cancelLabel } = addons.confirmationData;
  return (
    <BottomSheetModalBrf
      isVisible={addons.isConfirmationVisible}
      onClose={addons.closeConfirmation}
      title={title}
      description={description}
      isHtmlDescription
      icon={ElectricityIconSVG}
      buttons={{
        primaryCta: {
          children: confirmLabel,
          onPress: addons.onConfirm,
          variant: ButtonVariants.BUTTON_PRIMARY,
        },
        secondaryCta: {
          children: cancelLabel,
          onPress: addons.closeConfirmation,
          variant: ButtonVariants.BUTTON_OUTLINE_SECONDARY,
        },
      }}
    />
  );
}

const dutchConsent =
  '<p>I confirm that I am the contract holder and that I agree to the tariff change, the data protection and cancellation policy and the service description for term tariffs. See the <a href="/en/service/algemene-voorwaarden.html">terms and conditions</a>.</p>';

/** Asks before a change of plan that waits is taken back. */
export function PlanChangeOverlay({ list }: { list: PlanList }) {
  const { aemContent: texts, planChange, newPlanName } = list;
  const isDutch = Config.countryCode === NL;
  const consents = isDutch
    ? { confirmPolicyUnique: texts?.cancelChangePlanCheckbox || dutchConsent }
    : {
        confirmPolicy1:
          texts?.cancelChangePlanCheckboxTop ||
          'I confirm the change and I agree with the terms and conditions',
        confirmPolicy2:
          texts?.cancelChangePlanCheckboxBottom || 'I confirm that I am the contract holder of the plan.',
      };
  return (
    <ConfirmationPopUp
      showConfirmation
      headerText={texts?.cancelChangePlanHeading || 'Plan Change'}
      discription={
        texts?.cancelChangePlanSubHeading
          ? getDynamicValues(texts.cancelChangePlanSubHeading, [newPlanName])
          : `Are you sure you would like to cancel the switch to the ${newPlanName ?? 'new'} plan?`
      }
      {...consents}
      positiveButtonText={texts?.cancelChangePlanConfirmLabel}
      negativeButtonText={texts?.cancelChangePlanCancelLabel}
      onPressConfirm={planChange.takeBack}
      onPressCancel={planChange.closeOverlay}
      confirmButton={{
        accessibilityID: TEST_IDS.DASHBOARD_MYPLANS_BUTTON_CHANGEPLAN_CONFIRM,
        clickEvent: CLICK_EVENTS.PLAN_CHANGE_CONFIRMATION,
      }}
      partNames={{
        heading: TEST_IDS.PLANCHANGE_LABEL_HEADING,
        description: TEST_IDS.PLANCHANGE_LABEL_DESCRIPTION,
        cross: TEST_IDS.PLANCHANGE_OVERLAY_TEXTBUTTON_CLOSE,
        boxes: isDutch
          ? [TEST_IDS.DASHBOARD_MYPLANS_CHECKBOX_CHANGEPLAN_CONTRACTCONFIRM_POLICY3]
          : [
              TEST_IDS.DASHBOARD_MYPLANS_CHECKBOX_CHANGEPLAN_CONFIRM,
              TEST_IDS.DASHBOARD_MYPLANS_CHECKBOX_CHANGEPLAN_CONTRACTCONFIRM,
            ],
      }}
      cancelButton={{
        accessibilityID: TEST_IDS.DASHBOARD_MYPLANS_BUTTON_CHANGEPLAN_CANCEL,
        clickEvent: CLICK_EVENTS.PLAN_CHANGE_CANCEL,
      }}
    />
  );
}
