import { StyleSheet, View } from 'react-native';
import { Config } from '@/common/config/config';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { RadioButtonList } from '@/components/dropdowns/RadioButtonList';
import { ConsentRow } from '@/components/inputs/ConsentRow';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { FieldLabel } from '@/components/tooltips/FieldLabel';
import { SemanticColors } from '@/theme/designTokens';
import { useTheme } from '@/theme/ThemeProvider';
import { resolveSemanticColor } from '@/theme/useReskinStyle';
import { type CancellationContent, rowsOf } from './cancellationContent';
import { CancellationType } from './cancellationForm';
import { ImmediateFields } from './ImmediateFields';
import { Field, Html, Title, WideButton } from './parts';
import { ScheduledEndFields } from './ScheduledEndFields';
import type { CancellationForm } from './useCancellationForm';

interface FormCardProps {
  content: CancellationContent;
  form: CancellationForm;
  msisdn?: string;
  /** The customer has to see from the start which of their numbers it is about. */
  isOneOfSeveral: boolean;
  canContinue: boolean;
  onContinue(): void;
}

/** The three ways to end a contract, and the fields of the chosen one. */
export function FormCard(props: FormCardProps) {
  const { content, form, msisdn, isOneOfSeveral, canContinue, onContinue } = props;
  const { heading, message, subtitle, chooseType, commonFields, journeys } = content;
  const { cancellationType } = form;
  return (
    <FormPanel>
      <Field>
        <Title>{heading}</Title>
        <Html isCentred text={message} />
      </Field>
      <Title>{subtitle}</Title>
      <Field>
        <FieldLabel label={chooseType?.title} accessibilityID={TEST_IDS.CANCELLATION_TYPE_LABEL} />
        <RadioButtonList
          data={rowsOf(CancellationType, chooseType?.options)}
          selectedValue={cancellationType}
          onSelect={form.setCancellationType}
          accessibilityIDPrefix={TEST_IDS.CANCELLATION_TYPE_OPTION_PREFIX}
        />
      </Field>
      {(cancellationType || isOneOfSeveral) && (
        <Field>
          <FieldLabel
            label={commonFields?.phoneNumberToCancelField?.label}
            tooltip={commonFields?.phoneNumberToCancelField?.tooltip}
            accessibilityID={TEST_IDS.CANCELLATION_MSISDN_LABEL}
          />
          <FixedNumber msisdn={msisdn} />
        </Field>
      )}
      {cancellationType === CancellationType.SCHEDULED_END && (
        <ScheduledEndFields content={content} form={form} />
      )}
      {cancellationType === CancellationType.IMMEDIATE && <ImmediateFields content={content} form={form} />}
      {cancellationType === CancellationType.WITHDRAWAL && (
        <ConsentRow
          isTicked={form.values.withdrawalDisclaimerAccepted}
          onChange={form.setWithdrawalDisclaimerAccepted}
          testID={TEST_IDS.CANCELLATION_WITHDRAWAL_DISCLAIMER}
        >
          <Body size="small">{journeys?.withdrawalForm?.withdrawTermsContent}</Body>
        </ConsentRow>
      )}
      <WideButton
        disabled={!canContinue}
        onPress={onContinue}
        accessibilityID={TEST_IDS.CANCELLATION_CONTINUE_BUTTON}
      >
        {journeys?.scheduledContractEndForm?.continueButtonLabel}
      </WideButton>
    </FormPanel>
  );
}

/** The number, without calling code or leading zero, in a field that can't be changed. */
function FixedNumber({ msisdn }: { msisdn?: string }) {
  const { semantic } = useTheme().colors;
  const look = {
    backgroundColor: resolveSemanticColor(semantic, SemanticColors.bgWeak),
    borderColor: resolveSemanticColor(semantic, SemanticColors.borderWeak),
  };
  return (
    <View style={[styles.fixed, look]}>
      <Body tone="muted" testID={TEST_IDS.CANCELLATION_MSISDN_FIELD}>
        {validateCountryCode(msisdn, Config.countryCode)?.replace(/^0/, '')}
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  fixed: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 14, borderWidth: 1, borderRadius: 8 },
});
