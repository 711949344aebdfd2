import { View } from 'react-native';
import { cleanEmptyParagraphs } from '@/common/html/clean';
import { ArrowLink } from '@/components/cards/ArrowLink';
import { cardStyles } from '@/components/cards/cardStyles';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { useTheme } from '@/theme/ThemeProvider';
import { AllowanceList } from './AllowanceList';
import { AutoRenewSection } from './AutoRenewSection';
import { ChangePlanButton } from './ChangePlanButton';
import { PlanHeader } from './PlanHeader';
import { PlanNotices } from './PlanNotices';
import { styles } from './planCardStyles';
import type { PlanRow } from './planRow';
import type { PlanList } from './usePlanList';

interface PlanCardProps {
  plan: PlanRow;
  /** What all cards of the list have in common. */
  list: PlanList;
}

/** A plan: its name and its end, what is left of it, and what can be done about it. */
export function PlanCard({ plan, list }: PlanCardProps) {
  return (
    <View style={[cardStyles.card, styles.card]}>
      <PlanHeader plan={plan} list={list} />
      <EndingAddon plan={plan} list={list} />
      {!list.hideAllowance && <AllowanceList plan={plan} list={list} />}
      <PlanNotices plan={plan} list={list} />
      <ChangePlanButton plan={plan} list={list} />
      <AutoRenewSection plan={plan} list={list} />
    </View>
  );
}

/** Says when an add-on that was cancelled ends, and offers to keep it. */
function EndingAddon({ plan, list }: PlanCardProps) {
  const { alert } = useTheme().components;
  const { addons, aemContent } = list;
  const addon = addons.getAddonState(plan.offerId);
  const text = aemContent?.undoCancellationInfoText;
  if (!addon?.isPendingCancellation || !text) return null;
  const { container, text: words } = alert.variantStyles.HIGHLIGHT;
  return (
    <View
      testID={TEST_IDS.RENEWABLE_ADDON_CANCELLED_ALERT + plan.offerId}
      style={[alert.container, container, styles.alert]}
    >
      <HTMLTextComponent
        isFlush
        text={cleanEmptyParagraphs(getDynamicValues(text, [addon.formattedEndDate]))}
        baseStyle={{ ...alert.description, ...words }}
        accessibilityID={TEST_IDS.RENEWABLE_ADDON_CANCELLED_ALERT_TEXT + plan.offerId}
      />
      {aemContent?.undoCancellationLabel && (
        <ArrowLink
          label={aemContent.undoCancellationLabel}
          onPress={() => addons.openUndoConfirmation(plan)}
          testID={TEST_IDS.RENEWABLE_ADDON_TEXTBUTTON_UNDO + plan.offerId}
        />
      )}
    </View>
  );
}
