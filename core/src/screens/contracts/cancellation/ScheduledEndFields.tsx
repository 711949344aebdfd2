import { StyleSheet, View } from 'react-native';
import { cleanHtmlSpacing } from '@/common/html/clean';
import { TVToggleSwitch } from '@/components/choices/TVToggleSwitch';
import { RadioButtonList } from '@/components/dropdowns/RadioButtonList';
import { HL } from '@/components/images/HL';
import { ConsentRow } from '@/components/inputs/ConsentRow';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { FieldLabel } from '@/components/tooltips/FieldLabel';
import { COLORS } from '@/theme/palette';
import { type CancellationContent, rowsOf } from './cancellationContent';
import { PortOutTiming } from './cancellationForm';
import { Field, Html } from './parts';
import type { CancellationForm } from './useCancellationForm';

/** For a contract that runs out: whether the number moves on, and whether we may call. */
export function ScheduledEndFields({
  content,
  form,
}: {
  content: CancellationContent;
  form: CancellationForm;
}) {
  const texts = content.journeys?.scheduledContractEndForm ?? {};
  const { values } = form;
  return (
    <>
      <Field>
        <View style={styles.row}>
          <FieldLabel
            label={texts.releaseNumberForPortingTitle}
            tooltip={texts.releaseNumberForPortingTooltip}
            style={styles.label}
            accessibilityID={TEST_IDS.CANCELLATION_PORT_OUT_LABEL}
          />
          <TVToggleSwitch
            overrideToggleFlag
            size={8}
            switchColor={COLORS.tuvoraWhite}
            defaultOn={values.portOutRequested}
            onChangeState={form.setPortOutRequested}
            label={texts.releaseNumberForPortingTitle}
            accessibilityID={TEST_IDS.CANCELLATION_PORT_OUT_TOGGLE}
          />
        </View>
        {texts.releaseNumberForPortingSubtitle ? (
          <Body size="small" tone="muted">
            {texts.releaseNumberForPortingSubtitle}
          </Body>
        ) : null}
        <Html text={texts.releaseNumberForPortingDescription} />
      </Field>
      {values.portOutRequested && (
        <Field>
          <FieldLabel
            label={content.portOutTiming?.title}
            accessibilityID={TEST_IDS.CANCELLATION_PORT_OUT_TIMING_LABEL}
          />
          <RadioButtonList
            data={rowsOf(PortOutTiming, texts.releaseNumberForPortingOptions)}
            selectedValue={values.portOutTiming}
            onSelect={form.setPortOutTiming}
            accessibilityIDPrefix={TEST_IDS.CANCELLATION_PORT_OUT_TIMING_OPTION_PREFIX}
          />
        </Field>
      )}
      <HL />
      <Field>
        {texts.thinkingOfLeavingSubtitle ? <Body bold>{texts.thinkingOfLeavingSubtitle}</Body> : null}
        <ConsentRow
          text={cleanHtmlSpacing(texts.termsAndConditionCommunicationText)}
          isTicked={values.retentionCallRequested}
          onChange={form.setRetentionCallRequested}
          testID={TEST_IDS.CANCELLATION_RETENTION_CHECKBOX}
        />
        {values.retentionCallRequested && (
          <ConsentRow
            text={cleanHtmlSpacing(texts.termsAndConditionRecordingAndMonitoringText)}
            isTicked={values.callRecordingConsent}
            onChange={form.setCallRecordingConsent}
            testID={TEST_IDS.CANCELLATION_RECORDING_CHECKBOX}
          />
        )}
      </Field>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flex: 1 },
});
