import { type ReactNode, useId, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { testIDForContainer } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { FieldErrorRow } from '@/components/inputs/FieldErrorRow';
import { inputStatus } from '@/components/inputs/inputStatus';
import { TextInput } from '@/components/inputs/TextInput';
import { growing } from '@/components/kit/growing';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { getStyleByInputStatus } from '@/theme/inputStatusStyle';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { styles as shared } from '@/theme/sharedStyles';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface DateInputProps {
  /** The date as the country writes it. */
  value?: string;
  onChangeText?(text: string): void;
  placeholder?: string;
  headingText?: string;
  title?: string;
  description?: string;
  required?: boolean;
  errorText?: string;
  /** False greys the frame. Presses count either way. */
  editable?: boolean | 'none';
  renderRightIcon?: ReactNode;
  /** The field was pressed: the screen opens its date dialog. */
  rightIconPress?(): void;
  onFocus?(): void;
  onEndEditing?(): void;
  accessibilityIDLabel?: string;
  viewContainerStyle?: StyleProp<ViewStyle>;
  inputFieldContainerStyle?: StyleProp<ViewStyle>;
  headingTextStyle?: StyleProp<TextStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  descriptionTextStyle?: StyleProp<TextStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  inputTextStyle?: StyleProp<TextStyle>;
}

/** Shows a date in a form. Nobody types into it: a press asks the screen for its date dialog. */
export function DateInput({
  value = '',
  onChangeText,
  placeholder = 'DD/MM/YYYY',
  headingText,
  title,
  description,
  required,
  errorText,
  editable,
  renderRightIcon,
  rightIconPress,
  onFocus,
  onEndEditing,
  accessibilityIDLabel,
  ...looks
}: DateInputProps) {
  const reskin = useReskinStyle();
  const errorId = useId();
  const [text, setText] = useState(value);
  const [isFocused, setFocused] = useState(false);
  const status = inputStatus({ text, isFocused, errorText, editable: editable !== false });
  const label = reskin(ReskinTypes.font, { text: TextStyles.labelDefault, color: SemanticColors.textStrong });
  const press = () => rightIconPress?.();
  /** Known to browsers only. */
  const forBrowsers: object = { 'aria-describedby': errorText ? errorId : undefined };

  return (
    <View style={looks.viewContainerStyle}>
      {headingText ? (
        <Text
          testID={TEST_IDS.DATAINPUT_LABEL_HEADING}
          role="heading"
          style={[shared.headingTextStyle, looks.headingTextStyle, label]}
        >
          {headingText}
        </Text>
      ) : null}
      {title ? (
        <Text
          testID={TEST_IDS.DATAINPUT_LABEL_TITLE}
          style={[shared.titleTextStyle, looks.titleTextStyle, label]}
        >
          {title}
          {required && (
            <Text testID={TEST_IDS.DATAINPUT_LABEL_ASTERISK} style={shared.asteriskTitleTextStyle}>
              *
            </Text>
          )}
        </Text>
      ) : null}
      {description ? (
        <Text
          testID={TEST_IDS.DATAINPUT_LABEL_DESC}
          style={[
            shared.descTextStyle,
            looks.descriptionTextStyle,
            reskin(ReskinTypes.font, shared.reskinInfo),
          ]}
        >
          {description}
        </Text>
      ) : null}
      <Touchable
        {...forBrowsers}
        testID={TEST_IDS.DATEINPUT_CONTAINER_BUTTON}
        aria-label={[title || headingText || accessibilityIDLabel, value || placeholder].join(', ')}
        onPress={press}
      >
        <View
          style={[
            growing([
              shared.container,
              styles.frame,
              getStyleByInputStatus(status),
              looks.inputFieldContainerStyle,
              reskin(ReskinTypes.border, errorText ? shared.reskinErrorView : shared.reskinBorder),
            ]),
            { pointerEvents: editable ? 'auto' : 'none' },
          ]}
        >
          <TextInput
            editable={false}
            tabIndex={-1}
            value={value}
            placeholder={placeholder}
            placeholderTextColor={reskin(ReskinTypes.color, {
              color: SemanticColors.textPlaceholder,
              old: COLORS.tuvoraGrey1,
            })}
            aria-label={accessibilityIDLabel}
            onChangeText={(next) => {
              setText(next);
              onChangeText?.(next);
            }}
            onFocus={() => {
              setFocused(true);
              onFocus?.();
            }}
            onEndEditing={() => {
              setFocused(false);
              onEndEditing?.();
            }}
            style={[
              shared.dateInputTextStyle,
              styles.text,
              looks.inputTextStyle,
              reskin(ReskinTypes.font, { text: TextStyles.largeBody, color: SemanticColors.textStrong }),
            ]}
          />
          {renderRightIcon && (
            <Touchable
              {...testIDForContainer(TEST_IDS.DATEINPUT_CONTAINER_BUTTON + TEST_IDS.RIGHT_ICON)}
              accessible={false}
              onPress={press}
              style={[shared.iconContainerStyle, looks.iconContainerStyle]}
            >
              {renderRightIcon}
            </Touchable>
          )}
        </View>
      </Touchable>
      {errorText ? (
        <FieldErrorRow
          id={errorId}
          text={errorText}
          textId={TEST_IDS.DATAINPUT_LABEL_ERROR}
          style={shared.errorContainer}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingVertical: 0 },
  text: { paddingVertical: 0 },
});
