/*
 * Draws a box for longer text, with an optional title above and an error row below. What is typed
 * goes into a local copy and on to the caller in one step; when the box is left, that copy is
 * tidied and reported again. The box shows the caller's `value`, which also decides between the
 * plain and the success frame, so the caller has to hand back what it receives.
 */
import { type ComponentProps, type ComponentRef, type Ref, useId } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { InputStatusType } from '@/common/enums/display';
import { trimMoreSpaces } from '@/common/format/texts';
import { isStringNotEmpty } from '@/common/format/values';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { getConfigJs } from '@/common/store/configJs';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { getStyleByInputStatus } from '@/theme/inputStatusStyle';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { FieldErrorRow } from './FieldErrorRow';
import { TextInput } from './TextInput';

interface MultiLineTextInputProps {
  /** The text shown. The caller keeps it. */
  value?: string;
  /** Receives what is typed, and the tidied text whenever the box is left. */
  onChangeText(text: string): void;
  /**
   * Doubles as the accessible name. Without a title the placeholder takes that part.
   */
  title?: string;
  placeholder?: string;
  maxLength?: number;
  /**
   * Words here draw the error row, mark the field as invalid and become its accessibility hint.
   */
  errorText?: string;
  /**
   * Takes the coloured frame away, even from a box with an error. The error row stays.
   */
  hideInputBorderColors?: boolean;
  /** False looks disabled; the box still takes typing. */
  editable?: boolean;
  /** One line only. */
  disableMultiline?: boolean;
  inputRef?: Ref<ComponentRef<typeof TextInput>>;
  /**
   * Comes last in the list of styles, so it can override the height and the frame of the status.
   */
  inputStyle?: ComponentProps<typeof TextInput>['style'];
  errorTextStyle?: StyleProp<TextStyle>;
}

/** A box for some sentences. */
export function MultiLineTextInput({
  value = '',
  onChangeText,
  title,
  placeholder,
  maxLength,
  errorText,
  hideInputBorderColors,
  editable,
  disableMultiline = false,
  inputRef,
  inputStyle,
  errorTextStyle,
}: MultiLineTextInputProps) {
  const reskin = useReskinStyle();
  // Ties the error row to the field, so that a browser can read the error as its description.
  const errorId = useId();
  // Tidying works on this copy and not on `value`, so it has the last typed text even where the
  // caller has not passed it back.
  const [text, setText] = useFollowedState(value);
  const report = (next: string) => {
    setText(next);
    onChangeText(next);
  };
  // Runs whatever `trimInputFieldSpaces` says, which governs the blanks at the start during
  // typing. Blur and the end of editing both call it, so the caller may get the same tidied text
  // twice and must be able to take that.
  const tidy = () => report(trimMoreSpaces(text));

  const { CLEAR, DISABLED, FAIL, DEFAULT, SUCCESS } = InputStatusType;
  // An error outranks a filled box. Without either the frame is the default one.
  const judged = isStringNotEmpty(errorText) ? FAIL : isStringNotEmpty(value) ? SUCCESS : DEFAULT;
  // The first that applies wins: hidden frame, then disabled, then the verdict. A box with
  // `editable` false and an error thus has the disabled frame above its error row.
  const status = hideInputBorderColors ? CLEAR : editable === false ? DISABLED : judged;
  /** Known to browsers only. */
  const forBrowsers: object = {
    'aria-invalid': Boolean(errorText),
    'aria-describedby': errorText ? errorId : undefined,
  };

  return (
    <View>
      {title && (
        <Text
          testID={TEST_IDS.MULTILINETEXTINPUT_LABEL_TITLE}
          style={[
            styles.title,
            reskin(ReskinTypes.font, { text: TextStyles.labelDefault, color: SemanticColors.textBody }),
          ]}
        >
          {title}
        </Text>
      )}
      <TextInput
        {...forBrowsers}
        ref={inputRef}
        aria-label={title ?? placeholder}
        accessibilityHint={errorText || undefined}
        value={value}
        onChangeText={(typed) => report(getConfigJs().trimInputFieldSpaces ? typed.trimStart() : typed)}
        onBlur={tidy}
        onEndEditing={tidy}
        placeholder={placeholder}
        placeholderTextColor={reskin(ReskinTypes.color, {
          color: SemanticColors.textPlaceholder,
          old: COLORS.tuvoraGrey1,
        })}
        maxLength={maxLength}
        multiline={!disableMultiline}
        numberOfLines={disableMultiline ? 1 : 5}
        style={[styles.box, disableMultiline && styles.line, getStyleByInputStatus(status), inputStyle]}
      />
      {Boolean(errorText) && (
        <FieldErrorRow
          id={errorId}
          text={errorText}
          textId={TEST_IDS.MULTILINETEXTINPUT_LABEL_ERROR}
          style={styles.error}
          textStyle={errorTextStyle}
        />
      )}
    </View>
  );
}

/**
 * `line` stands after `box` in the list of styles, so its height of 44 replaces the 100 when the
 * box has one line.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 4, fontSize: 16, fontWeight: '700', color: COLORS.tuvoraBlack },
  box: {
    height: 100,
    paddingHorizontal: 14,
    paddingVertical: 12,
    fontSize: 14,
    textAlignVertical: 'top',
    color: COLORS.tuvoraNavy,
  },
  line: { height: 44 },
  error: { marginTop: 2 },
});
