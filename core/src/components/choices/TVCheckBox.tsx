import { type ReactNode, useId } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { Touchable } from '@/components/buttons/Touchable';
import { CheckedSvg, UnCheckedSvg } from '@/components/icons/choices';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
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
  /** In place of the plain box without a tick. */
  emptyBox?: ReactNode;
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
  emptyBox = <UnCheckedSvg />,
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
    role: 'checkbox',
    'aria-checked': isChecked,
    'aria-disabled': disabled,
    disabled,
    onPress: toggle,
  } as const;
  const box = isChecked ? (
    <CheckedSvg color={reskin(ReskinTypes.color, { color: SemanticColors.iconLink, old: fillColor })} />
  ) : (
    emptyBox
  );

  return (
    <View style={[viewContainerStyle, style]}>
      {isHtml ? (
        // The box alone is the control, or a screen reader couldn't reach the label's links.
        <Touchable
          testID={accessibilityID}
          accessible={false}
          disabled={disabled}
          onPress={toggle}
          style={[styles.container, checkBoxContainer]}
        >
          <Touchable {...checkbox} aria-labelledby={labelId}>
            {box}
          </Touchable>
          <View id={labelId} style={styles.richLabel}>
            {children}
          </View>
        </Touchable>
      ) : (
        <Touchable {...checkbox} testID={accessibilityID} style={[styles.container, checkBoxContainer]}>
          {box}
          <Text
            testID={TEST_IDS.CHECKBOX_LABEL_TEXT}
            style={[styles.text, textStyle, reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase })]}
          >
            {children}
          </Text>
        </Touchable>
      )}
    </View>
  );
}
