import { type ReactNode, useId } from 'react';
import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { CheckedSvg, UnCheckedSvg } from '@/components/icons/choices';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { styles } from './checkBoxStyles';

export interface TVCheckBoxProps {
  /** The state at first, and again whenever it changes. */
  defaultChecked?: boolean;
  onCheckChanged(isChecked: boolean): void;
  /** The label. */
  children?: ReactNode;
  /** The label is an element of the caller's, whose links stay links. */
  isHtml?: boolean;
  disabled?: boolean;
  fillColor?: string;
  accessibilityID?: string;
  textStyle?: StyleProp<TextStyle>;
  viewContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  checkBoxContainer?: StyleProp<ViewStyle>;
}

/** A box to tick, with its label. */
export function TVCheckBox({
  defaultChecked = false,
  onCheckChanged,
  children,
  isHtml = false,
  disabled = false,
  fillColor,
  accessibilityID,
  textStyle,
  viewContainerStyle,
  style,
  checkBoxContainer,
}: TVCheckBoxProps) {
  const reskin = useReskinStyle();
  const labelId = useId();
  const [isChecked, setChecked] = useFollowedState(defaultChecked);

  const toggle = () => {
    const next = !isChecked;
    onCheckChanged(next);
    setChecked(next);
  };
  const checkbox = {
    accessibilityRole: 'checkbox',
    'aria-checked': isChecked,
    'aria-disabled': disabled,
    disabled,
    onPress: toggle,
  } as const;
  const box = isChecked ? (
    <CheckedSvg color={reskin(ReskinTypes.color, { color: SemanticColors.iconLink, old: fillColor })} />
  ) : (
    <UnCheckedSvg />
  );

  return (
    <View style={[viewContainerStyle, style]}>
      {isHtml ? (
        // The box alone is the control, or a screen reader couldn't reach the label's links.
        <Pressable
          testID={accessibilityID}
          accessible={false}
          tabIndex={-1}
          disabled={disabled}
          onPress={toggle}
          style={[styles.container, checkBoxContainer]}
        >
          <Pressable {...checkbox} aria-labelledby={labelId}>
            {box}
          </Pressable>
          <View id={labelId} style={styles.richLabel}>
            {children}
          </View>
        </Pressable>
      ) : (
        <Pressable {...checkbox} testID={accessibilityID} style={[styles.container, checkBoxContainer]}>
          {box}
          <Text testID={TEST_IDS.CHECKBOX_LABEL_TEXT} style={[styles.text, textStyle]}>
            {children}
          </Text>
        </Pressable>
      )}
    </View>
  );
}
