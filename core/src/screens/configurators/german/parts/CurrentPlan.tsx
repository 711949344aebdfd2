import { StyleSheet, View } from 'react-native';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { getDynamicValues } from '@/content/contentTexts';
import { Section } from '@/screens/configurators/widgets/Section';
import type { CurrentPlanDetails } from '../currentPlan';
import { MonthlyPrice } from './MonthlyPrice';

interface CurrentPlanProps {
  plan: CurrentPlanDetails;
  title?: string;
  unit?: string;
  perMonth?: string;
  /** HTML, with "{nationalSms}", "{internationalMins}" and "{nationalMins}". */
  description?: string;
}

/** What the running contract holds and costs. */
export function CurrentPlan({ plan, title, unit = '', perMonth, description }: CurrentPlanProps) {
  const testID = TEST_IDS.POST_PAID_SCREEN_DE + plan.offerId;
  const allowances = getDynamicValues(
    description,
    [plan.nationalSms, plan.mins, plan.nationalMins],
    ['nationalSms', 'internationalMins', 'nationalMins'],
  );
  return (
    <Section title={title} titleTestID={TEST_IDS.POST_PAID_SCREEN_DE + TEST_IDS.BUNDLE_TITLE_ID}>
      <FormPanel testID={testID} style={styles.card}>
        <View style={styles.texts}>
          <Body bold tone="strong">
            {plan.data + unit}
          </Body>
          {allowances ? <HTMLTextComponent isFlush text={allowances} baseStyle={styles.allowances} /> : null}
        </View>
        <MonthlyPrice price={plan.price} label={perMonth} testID={testID} />
      </FormPanel>
    </Section>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 2 },
  allowances: { fontSize: 14, lineHeight: 20 },
});
