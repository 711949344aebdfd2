/*
 * Shows how long the renewed contract runs. The options come from the contract data in the model,
 * and configured texts are laid over them before use. Two flags of the model then decide
 * separately whether the length is stated in a note or offered as a choice, and both draw on the
 * same options.
 */
import { StyleSheet } from 'react-native';
import { getRetentionDurationLabel } from '@/common/purchase/retentionPromo';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { durationOptions } from '@/screens/configurators/german/choices';
import { LengthSection } from '@/screens/configurators/german/parts/LengthSection';
import { Section } from '@/screens/configurators/widgets/Section';
import { renewalID } from '../renewalRows';
import type { Renewal } from '../useRenewalConfigurator';

/** For how long the contract goes on: told to who has a long one, asked of who has a monthly one. */
export function PeriodSection({ model }: { model: Renewal }) {
  const { contractHeading, contractSubHeading, durationConfig } = model.texts;
  // Title and description are replaced one by one. If the configuration has a label but an empty
  // description for a duration, the new label stands above the option's own description.
  const options = durationOptions(model.postpaid).map((option) => {
    const { label, description } = getRetentionDurationLabel(durationConfig, option.duration) ?? {};
    return { ...option, title: label || option.title, description: description || option.description };
  });
  // Takes the last option without comparing durations, so it relies on durationOptions putting the
  // longest at the end.
  const longest = options.at(-1);

  return (
    <>
      <Section
        title={contractHeading || 'Your contract period '}
        titleTestID={renewalID(TEST_IDS.RETENTION_CONFIGURATOR, TEST_IDS.TEXT_YOUR_CONTRACT_PERIOD)}
        subText={contractSubHeading || 'We will renew your contract for 24 months from 1st of next month'}
      >
        {model.statesLength && (
          <FormPanel testID={TEST_IDS.CONTRACT_RADIOBUTTON_DURATION + longest?.title} style={styles.note}>
            <Body bold tone="strong">
              {longest?.title}
            </Body>
            <Body size="small" tone="muted">
              {longest?.description}
            </Body>
          </FormPanel>
        )}
      </Section>
      {model.choosesLength && <LengthSection {...model} texts={model.postpaid} options={options} />}
    </>
  );
}

const styles = StyleSheet.create({ note: { gap: 2, paddingVertical: 12 } });
