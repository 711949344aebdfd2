import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { TextApartMarks } from '@/components/rows/TextApartMarks';
import { Body, type BodyProps } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface ChoiceRowProps {
  role: 'radio' | 'checkbox';
  isOn: boolean;
  onPress(): void;
  disabled?: boolean;
  title?: string;
  /** Beside the title. */
  badges?: ReactNode;
  description?: string;
  /** In a pill: a promotion, or that most take this one. */
  note?: string;
  price?: ReactNode;
  testID: string;
  /** Ends the name for tests; "true" or "false" unless given. */
  stateTestID?: string;
  style?: StyleProp<ViewStyle>;
}

/** A length, a bundle or an add-on to choose. */
export function ChoiceRow({
  role,
  isOn,
  onPress,
  disabled = false,
  testID,
  stateTestID,
  style,
  ...shown
}: ChoiceRowProps) {
  const reskin = useReskinStyle();
  const outline = reskin(ReskinTypes.color, { color: SemanticColors.iconLink, old: COLORS.tuvoraFuschia });
  const isMarked = isOn && !disabled;
  return (
    <Touchable
      role={role}
      aria-checked={isMarked}
      aria-disabled={disabled}
      disabled={disabled}
      testID={`${testID}${stateTestID ?? isMarked}`}
      onPress={onPress}
      style={[styles.row, isMarked && { borderColor: outline }, disabled && styles.disabled, style]}
    >
      {role === 'radio' && <TextApartMarks radioButton radioButtonEnable={isOn} isDisable={disabled} />}
      {role === 'checkbox' && !disabled && <TextApartMarks checkBoxEnable checkBoxOn={isOn} />}
      <View style={styles.texts}>
        <View style={styles.title}>
          <Body bold tone={disabled ? 'muted' : 'strong'}>
            {shown.title}
          </Body>
          {shown.badges}
          <Pill text={shown.note} />
        </View>
        {shown.description ? (
          <Body size="small" tone="muted">
            {shown.description}
          </Body>
        ) : null}
      </View>
      {shown.price}
    </Touchable>
  );
}

function Pill({ text }: { text?: string }) {
  const reskin = useReskinStyle();
  return text ? (
    <View style={[styles.pill, reskin(ReskinTypes.bg, { color: SemanticColors.bgHighlight })]}>
      <Body bold size="tiny" tone="brand">
        {text}
      </Body>
    </View>
  ) : null;
}

interface PriceProps extends Pick<BodyProps, 'size' | 'bold' | 'tone' | 'testID'> {
  price: string;
  oldPrice?: string;
}

/** A price, behind the one that it replaces. */
export function Price({ price, oldPrice, bold = true, tone = 'strong', size, testID }: PriceProps) {
  return (
    <Body bold={bold} tone={tone} size={size} testID={testID}>
      {oldPrice && oldPrice !== price ? (
        <>
          <Body size="small" tone="muted" style={styles.struck}>
            {oldPrice}
          </Body>{' '}
        </>
      ) : null}
      {price}
    </Body>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: 'transparent',
    backgroundColor: COLORS.tuvoraWhite,
  },
  disabled: { opacity: 0.65 },
  texts: { flex: 1, gap: 2 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 2 },
  pill: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: COLORS.tuvoraLightBlue,
  },
  struck: { textDecorationLine: 'line-through' },
});
