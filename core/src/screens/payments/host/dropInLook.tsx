import { StyleSheet } from 'react-native';
import { formatAmount, showFixedDecimal } from '@/common/format/prices';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { InputField } from '@/components/inputs/InputField';
import { Sheet } from '@/components/modal/Sheet';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { DropInLook } from '@/platform/vendors/dropIn/types';
import { BrandMark } from '../sheet/methodIcons';
import { Framed, OVER_HOST, Radio, rowStyle } from '../sheet/rows';

const tones = { note: 'muted', error: 'error' } as const;

/** The app's widgets, as the payment forms take them. */
export const dropInWidgets: Omit<DropInLook, 'language' | 'showBankPage'> = {
  Frame: ({ buttonLabel, onButtonPress, ...sheet }) => (
    <Sheet
      {...sheet}
      ignoresBackdrop
      backdropOpacity={OVER_HOST}
      buttons={<Button onPress={onButtonPress}>{buttonLabel}</Button>}
    />
  ),
  Field: ({ brand, autoCapitalize, ...field }) => (
    <InputField
      {...field}
      isAutoCapitalize={Boolean(autoCapitalize)}
      autoCapitalizeType={autoCapitalize}
      textContentType="none"
      renderRightIcon={brand && <BrandMark brand={brand} />}
      hideClearIcon
      dontShowSucceessStyle
    />
  ),
  Tick: ({ label, isChecked, onChange }) => (
    <TVCheckBox
      defaultChecked={isChecked}
      onCheckChanged={onChange}
      checkBoxContainer={styles.tick}
      textStyle={styles.tickLabel}
    >
      {label}
    </TVCheckBox>
  ),
  Option: ({ label, isChecked, onPress }) => (
    <Framed>
      <Touchable
        {...(isChecked !== undefined && { role: 'radio', 'aria-checked': isChecked })}
        onPress={onPress}
        style={[rowStyle, styles.option]}
      >
        {isChecked !== undefined && <Radio isOn={isChecked} />}
        <Body style={styles.label}>{label}</Body>
      </Touchable>
    </Framed>
  ),
  Link: ({ label, onPress }) => (
    <Touchable onPress={onPress} style={styles.link}>
      <Body size="small" tone="link" bold>
        {label}
      </Body>
    </Touchable>
  ),
  Words: ({ kind, children }) =>
    kind === 'heading' ? (
      <Heading level={3}>{children}</Heading>
    ) : (
      <Body size={kind && 'small'} tone={kind && tones[kind]} role={kind === 'error' ? 'alert' : undefined}>
        {children}
      </Body>
    ),
  formatAmount: ({ value, currency }) => formatAmount(showFixedDecimal(value / 100), currency),
};

const styles = StyleSheet.create({
  option: { minHeight: 48 },
  label: { flex: 1 },
  tick: { paddingHorizontal: 0 },
  tickLabel: { marginLeft: 10, fontSize: 14 },
  link: { alignSelf: 'flex-start', paddingVertical: 4 },
});
