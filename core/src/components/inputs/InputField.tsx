import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { useTranslation } from 'react-i18next';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TOO_MANY_REQ_ERROR } from '@/common/constants/errorCodes';
import { PASSWORD_MASK } from '@/common/constants/fallbackTexts';
import { InputStatusType } from '@/common/enums/display';
import {
  capitalizeFirstLetterInWords,
  trimMoreSpaces,
  withoutGaps,
  withPlainApostrophes,
} from '@/common/format/texts';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { isAndroid, isIOS } from '@/common/screen/platform';
import { testIDForContainer } from '@/common/screen/testIds';
import { getConfigJs } from '@/common/store/configJs';
import { Touchable } from '@/components/buttons/Touchable';
import { getIconByInputStatus } from '@/components/icons/inputStatusIcon';
import { growing } from '@/components/kit/growing';
import { START_TEST_IDS } from '@/components/startTestIds';
import { useConfigJs } from '@/content/configJs';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { getStyleByInputStatus } from '@/theme/inputStatusStyle';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { styles as shared } from '@/theme/sharedStyles';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { FieldErrorRow } from './FieldErrorRow';
import { FieldTitle, type FieldTitleProps } from './FieldTitle';
import { EditControl, ShowHideControl } from './fieldControls';
import { type FieldState, inputStatus, statusIcon } from './inputStatus';
import { PasswordValidationList } from './PasswordValidationList';
import { TextInput } from './TextInput';

type PhoneInput = ComponentRef<typeof TextInput>;

/** What the phone's own text input understands, and gets as it is given. */
type PassedOn = Pick<
  TextInputProps,
  | 'placeholderTextColor'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'returnKeyType'
  | 'submitBehavior'
  | 'onSubmitEditing'
  | 'clearButtonMode'
  | 'textContentType'
  | 'autoComplete'
  | 'importantForAutofill'
>;

export interface InputFieldHandle {
  /** Empties what the field knows of its text. The shown value stays the caller's. */
  clearInputField(): void;
  customSetFocus(): void;
  /** Tells the field of a text that was picked elsewhere. */
  listOptionSelected(text: string): void;
}

export interface InputFieldProps
  extends FieldTitleProps,
    PassedOn,
    Omit<FieldState, 'text' | 'isFocused' | 'isJudgedByRules' | 'areRulesMet'> {
  ref?: Ref<InputFieldHandle>;
  /** The text shown. The caller keeps it. */
  value?: string;
  /** Receives what is typed, and the tidied text whenever the field is left. */
  onChangeText(text: string): void;
  hint?: string;
  accessibilityID?: string;
  inputTextStyle?: StyleProp<TextStyle>;
  viewContainerStyle?: StyleProp<ViewStyle>;
  /** Of the frame around the input. */
  inputFieldContainerStyle?: StyleProp<ViewStyle>;

  isAutoCapitalize?: boolean;
  autoCapitalizeType?: TextInputProps['autoCapitalize'];
  /** Writes every word with one capital, whatever is typed. */
  forceCapitalize?: boolean;
  /** A phone number or a code, which people write in groups: the blanks and dashes between them don't count. */
  ignoresGaps?: boolean;
  /** The phone may fill in the code of a message. */
  isOneTimeCode?: boolean;
  onFocus?(input: PhoneInput | null): void;
  /* Called after the field's own tidying. Don't rely on `onChangeText` having come before. */
  onBlur?(): void;
  onEndEditing?(): void;

  showCaution?: boolean;
  customErrorIcon?: ReactNode;
  errorTextStyle?: StyleProp<TextStyle>;
  errorMainViewStyle?: StyleProp<ViewStyle>;

  renderLeftIcon?: ReactNode;
  /** Takes the place of the icon that shows the field's state. */
  renderRightIcon?: ReactNode;
  rightIconPress?(): void;
  /** What a screen reader calls the right icon. */
  rightIconLabel?: string;
  iconContainerStyle?: StyleProp<ViewStyle>;
  hideClearIcon?: boolean;

  /** A control lies over the field and stands for it, also for the keyboard and screen readers. */
  isCovered?: boolean;

  /* The show and hide button of a password works only while `editable` is true. */
  showPwdIcon?: boolean;
  showLabel?: string;
  hideLabel?: string;

  showEditButton?: boolean;
  onEditPress?(): void;
  editLabel?: string;
  hideEditCtaLabel?: boolean;
  textEditButtonStyle?: StyleProp<ViewStyle>;

  /** Counts the characters that are left of `maxLength`. */
  showTextLengthCounter?: boolean;

  /** Shows the rules for new passwords under the field, and judges the field by them. */
  showPasswordValidation?: boolean;
  /** A repeated password has no rules of its own. */
  isConfirmPassword?: boolean;
  onPasswordValidationChange?(areAllMet: boolean): void;
}

/** What an iPhone's keyboard offers. Without a word of ours React Native translates `autoComplete`. */
function iPhoneHint({
  isOneTimeCode,
  secureTextEntry,
  autoComplete,
}: Pick<InputFieldProps, 'isOneTimeCode' | 'secureTextEntry' | 'autoComplete'>) {
  if (isOneTimeCode) return 'oneTimeCode';
  if (secureTextEntry) return 'password';
  return autoComplete ? undefined : 'none';
}

/** The labelled text field of every form: its title, its frame that shows how it stands, and what is wrong. */
export function InputField({
  ref,
  value,
  onChangeText,
  hint,
  accessibilityID,
  inputTextStyle,
  viewContainerStyle,
  inputFieldContainerStyle,
  isAutoCapitalize,
  autoCapitalizeType,
  forceCapitalize,
  ignoresGaps,
  isOneTimeCode,
  textContentType,
  autoComplete,
  importantForAutofill,
  placeholderTextColor,
  editable,
  keyboardType,
  maxLength,
  multiline = false,
  returnKeyType = 'done',
  submitBehavior,
  onSubmitEditing,
  clearButtonMode,
  onFocus,
  onBlur,
  onEndEditing,
  errorText,
  showCaution = true,
  customErrorIcon,
  errorTextStyle,
  errorMainViewStyle,
  alwaysUsedDefaultInputBorderColors,
  hideInputBorderColors,
  onlyErrorBorderLine,
  dontShowSucceessStyle,
  renderLeftIcon,
  renderRightIcon,
  rightIconPress,
  rightIconLabel,
  iconContainerStyle,
  hideClearIcon,
  isCovered,
  secureTextEntry = false,
  showPwdIcon,
  showLabel,
  hideLabel,
  showEditButton,
  onEditPress,
  editLabel,
  hideEditCtaLabel,
  textEditButtonStyle,
  showTextLengthCounter,
  showPasswordValidation = false,
  isConfirmPassword = false,
  onPasswordValidationChange,
  ...titles
}: InputFieldProps) {
  const { isReskinDisabled, title, required, accessibilityIDLabel } = titles;
  const reskin = useReskinStyle(isReskinDisabled);
  const { t } = useTranslation();
  const tooManyRequests = useConfigJs((config) => config.tooManyRequestsErrorMessage);
  const input = useRef<PhoneInput>(null);
  const errorId = useId();
  const [isMasked, setMasked] = useFollowedState(secureTextEntry);
  const [text = '', setText] = useFollowedState(value, { ignoresAbsent: true });
  const [isFocused, setFocused] = useState<boolean>();
  const [areRulesMet, setRulesMet] = useState(false);

  useImperativeHandle(ref, () => ({
    clearInputField: () => setText(''),
    customSetFocus: () => input.current?.focus(),
    listOptionSelected: setText,
  }));

  const plain = (typed: string) => {
    // A password counts to the letter.
    if (secureTextEntry) return typed;
    return ignoresGaps ? withoutGaps(typed).slice(0, maxLength) : withPlainApostrophes(typed);
  };
  const type = (typed: string) => {
    const next = forceCapitalize ? capitalizeFirstLetterInWords(plain(typed)) : plain(typed);
    setText(next);
    onChangeText(getConfigJs().trimInputFieldSpaces ? next.trimStart() : next);
  };
  const leave = () => {
    const tidied = trimMoreSpaces(plain(text));
    setFocused(false);
    setText(tidied);
    onChangeText(tidied);
  };

  const isJudgedByRules = showPasswordValidation && secureTextEntry && !isConfirmPassword;
  const field: FieldState = {
    text,
    isFocused,
    errorText,
    editable,
    secureTextEntry,
    isJudgedByRules,
    areRulesMet,
    alwaysUsedDefaultInputBorderColors,
    hideInputBorderColors,
    onlyErrorBorderLine,
    dontShowSucceessStyle,
  };
  const status = inputStatus(field);
  const focusColor = reskin(ReskinTypes.color, { color: SemanticColors.borderSelected });
  const message = errorText === TOO_MANY_REQ_ERROR ? (tooManyRequests ?? '') : errorText;
  const isMaskDrawn = isMasked && Boolean(value);
  const isNewPassword = showPasswordValidation || isConfirmPassword || autoComplete === 'new-password';
  const passwordHint = isNewPassword ? 'new-password' : 'current-password';
  const idPrefix = accessibilityID ?? accessibilityIDLabel ?? '';
  const iconHolder = (id: string) =>
    ({ ...testIDForContainer(idPrefix + id), importantForAccessibility: 'no' }) as const;
  const iconStyle = [shared.iconContainerStyle, iconContainerStyle];
  /** Known to browsers only. */
  const forBrowsers: object = {
    'aria-required': required,
    'aria-invalid': Boolean(errorText),
    'aria-describedby': errorText ? errorId : undefined,
  };
  const hidden = { tabIndex: -1, 'aria-hidden': true, importantForAccessibility: 'no' } as const;

  return (
    <View style={viewContainerStyle}>
      <FieldTitle {...titles} />
      <View
        style={growing([
          shared.container,
          styles.frame,
          getStyleByInputStatus(status),
          inputFieldContainerStyle,
          reskin(ReskinTypes.border, errorText ? shared.reskinErrorView : shared.reskinBorder),
          // The refreshed frame keeps its colour, so a ring shows where the customer is.
          status === InputStatusType.ACTIVE && focusColor
            ? [styles.ring, { outlineColor: focusColor }]
            : null,
        ])}
      >
        {renderLeftIcon && (
          <View {...iconHolder('-renderLeftIcon')} style={shared.leftIconContainerStyle}>
            {renderLeftIcon}
          </View>
        )}
        <TextInput
          {...forBrowsers}
          {...(isCovered && hidden)}
          ref={input}
          testID={accessibilityID}
          aria-label={title ?? hint ?? accessibilityID}
          accessibilityHint={message || undefined}
          accessibilityValue={isMasked ? { text: PASSWORD_MASK.repeat(text.length) } : undefined}
          value={value}
          onChangeText={type}
          placeholder={hint}
          placeholderTextColor={
            placeholderTextColor ??
            reskin(ReskinTypes.color, { color: SemanticColors.textPlaceholder, old: COLORS.tuvoraGrey1 })
          }
          editable={editable}
          keyboardType={keyboardType}
          // Gaps would take the place of a pasted number's last digits.
          maxLength={ignoresGaps ? undefined : maxLength}
          multiline={multiline}
          returnKeyType={returnKeyType}
          submitBehavior={submitBehavior}
          onSubmitEditing={onSubmitEditing}
          clearButtonMode={clearButtonMode}
          autoCorrect={false}
          autoCapitalize={
            isAutoCapitalize && !secureTextEntry ? (autoCapitalizeType ?? 'characters') : 'none'
          }
          textContentType={textContentType || iPhoneHint({ isOneTimeCode, secureTextEntry, autoComplete })}
          importantForAutofill={secureTextEntry && isIOS() ? 'no' : (importantForAutofill ?? 'auto')}
          autoComplete={
            secureTextEntry && autoComplete !== 'off'
              ? (isAndroid() && autoComplete) || passwordHint
              : (autoComplete ?? (isOneTimeCode ? 'one-time-code' : undefined))
          }
          secureTextEntry={isMasked}
          onFocus={() => {
            setFocused(true);
            onFocus?.(input.current);
          }}
          onBlur={() => {
            leave();
            onBlur?.();
          }}
          onEndEditing={() => {
            leave();
            onEndEditing?.();
          }}
          style={[
            shared.inputTextStyle,
            styles.input,
            reskin(ReskinTypes.font, shared.reskinInput),
            inputTextStyle,
            isMaskDrawn && isAndroid() && shared.passwordMask,
          ]}
        />
        {renderRightIcon && rightIconPress && (
          <Touchable
            aria-label={rightIconLabel}
            testID={`${idPrefix}-rightIcon`}
            onPress={rightIconPress}
            style={iconStyle}
          >
            {renderRightIcon}
          </Touchable>
        )}
        {renderRightIcon && !rightIconPress && (
          <View {...iconHolder('-rightIcon')} style={iconStyle}>
            {renderRightIcon}
          </View>
        )}
        {!renderRightIcon && !hideClearIcon && (
          <View style={iconStyle}>{getIconByInputStatus(statusIcon(field))}</View>
        )}
        {secureTextEntry && (
          <ShowHideControl
            isMasked={isMasked}
            onPress={() => setMasked(!isMasked)}
            isEnabled={editable === true}
            hasIcon={showPwdIcon}
            showLabel={showLabel}
            hideLabel={hideLabel}
            isReskinDisabled={isReskinDisabled}
          />
        )}
        {showEditButton && (
          <EditControl
            label={hideEditCtaLabel ? '' : (editLabel ?? t('edit'))}
            onPress={onEditPress}
            style={textEditButtonStyle}
            isReskinDisabled={isReskinDisabled}
          />
        )}
      </View>
      {showTextLengthCounter && Boolean(maxLength) && (
        <View style={shared.lengthCounterContainer}>
          <Text
            testID={START_TEST_IDS.INPUT_LABEL_LENGTH}
            style={[
              shared.lengthCounterTextStyle,
              reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase }),
            ]}
          >
            {`${maxLength! - (value?.length ?? 0)}/${maxLength}`}
          </Text>
        </View>
      )}
      {Boolean(errorText) && (
        <FieldErrorRow
          id={errorId}
          text={message}
          icon={showCaution ? customErrorIcon : null}
          iconId={`${customErrorIcon ? 'customError-' : ''}${START_TEST_IDS.ICON_TRIANGLE_ERROR_RED}`}
          textId={START_TEST_IDS.INPUT_LABEL_ERROR}
          style={[
            showTextLengthCounter
              ? shared.errorContainerWithShowTextLength
              : shared.errorWithoutShowTextLengthContainer,
            errorMainViewStyle,
          ]}
          textStyle={errorTextStyle}
          isReskinDisabled={isReskinDisabled}
        />
      )}
      {isJudgedByRules && (
        <PasswordValidationList
          isFocused={isFocused}
          inputText={value ?? ''}
          errorText={errorText}
          onValidationChange={(areAllMet) => {
            setRulesMet(areAllMet);
            onPasswordValidationChange?.(areAllMet);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingVertical: 0 },
  ring: { outlineWidth: 1, outlineStyle: 'solid' },
  // Over the frame's line, which makes it 44 high. A browser's input doesn't shrink for what stands beside it.
  input: { minWidth: 0, paddingVertical: 0, marginVertical: -1 },
});
