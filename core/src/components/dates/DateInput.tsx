import { type ReactNode, useId, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { testIDForContainer } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { FieldErrorRow } from '@/components/inputs/FieldErrorRow';
import { inputStatus } from '@/components/inputs/inputStatus';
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
  placeholder = 'DD/MM/YYYY',
  headingText,
  title,
  description,
  required,
  errorText,
  editable,
  renderRightIcon,
  rightIconPress,
  accessibilityIDLabel,
  ...looks
}: DateInputProps) {
  const reskin = useReskinStyle();
  const errorId = useId();
  /** A field that opened with a date is known to be right. */
  const [firstValue] = useState(value);
  const status = inputStatus({
    text: firstValue,
    isFocused: false,
    errorText,
    editable: editable !== false,
  });
  const label = reskin(ReskinTypes.font, { text: TextStyles.labelDefault, color: SemanticColors.textStrong });
  const star = reskin(ReskinTypes.font, {
    text: TextStyles.labelDefault,
    color: SemanticColors.buttonPrimaryBg,
  });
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
          style={[
            shared.titleTextStyle,
            looks.titleTextStyle,
            reskin(ReskinTypes.font, shared.reskinInputTitle),
          ]}
        >
          {title}
          {required && (
            <Text testID={TEST_IDS.DATAINPUT_LABEL_ASTERISK} style={[shared.asteriskTitleTextStyle, star]}>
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
            reskin(ReskinTypes.font, shared.reskinDescWeak),
          ]}
        >
          {description}
        </Text>
      ) : null}
      <Touchable
        {...forBrowsers}
        testID={TEST_IDS.DATEINPUT_CONTAINER_BUTTON}
        aria-label={[title || headingText || accessibilityIDLabel, value || placeholder].join(', ')}
        onPress={() => rightIconPress?.()}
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
          ]}
        >
          <Text
            numberOfLines={1}
            style={[
              shared.dateInputTextStyle,
              styles.text,
              looks.inputTextStyle,
              reskin(ReskinTypes.font, { text: TextStyles.largeBody, color: SemanticColors.textStrong }),
              !value && {
                color: reskin(ReskinTypes.color, { color: SemanticColors.textWeak, old: COLORS.tuvoraGrey1 }),
              },
            ]}
          >
            {value || placeholder}
          </Text>
          {renderRightIcon && (
            <View
              {...testIDForContainer(TEST_IDS.DATEINPUT_CONTAINER_BUTTON + TEST_IDS.RIGHT_ICON)}
              style={[shared.iconContainerStyle, looks.iconContainerStyle]}
            >
              {renderRightIcon}
            </View>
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
  text: { flex: 1, alignSelf: 'center' },
});
