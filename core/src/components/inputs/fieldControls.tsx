/*
 * Draws the buttons at the end of a text field: one switches a password between hidden and
 * visible, the other starts editing. Neither keeps state. The field passes in what it shows now,
 * and a press goes straight back to it through `onPress`.
 */
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { EditIconSvg } from '@/components/icons/controls';
import { inputIcons } from '@/components/icons/inputIcons';
import { START_TEST_IDS } from '@/components/startTestIds';
import { ScreenMap } from '@/navigation/routes';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { styles as shared } from '@/theme/sharedStyles';
import { useReskinStyle } from '@/theme/useReskinStyle';

/* The two buttons that a text field may end with. */

interface ShowHideControlProps {
  /**
   * Describes the field as it is now, so the button offers the opposite: true gives the label and
   * icon for showing.
   */
  isMasked: boolean;
  onPress(): void;
  /**
   * False greys the button and stops it from being pressed.
   */
  isEnabled: boolean;
  /** An eye in place of words. It shows without them, too. */
  hasIcon?: boolean;
  /**
   * Drawn while the text is hidden; `hideLabel` is drawn while it is visible.
   */
  showLabel?: string;
  hideLabel?: string;
  isReskinDisabled?: boolean;
}

export function ShowHideControl({
  isMasked,
  onPress,
  isEnabled,
  hasIcon,
  showLabel,
  hideLabel,
  isReskinDisabled,
}: ShowHideControlProps) {
  const { t } = useTranslation();
  // Undefined if an icon is wanted or the label for this state is missing or empty, and then the
  // eye is drawn. The accessible label does not depend on this, so the button has a name either
  // way.
  const words = (!hasIcon && (isMasked ? showLabel : hideLabel)) || undefined;
  return (
    <TextIconButton
      style={shared.textIconButtonStyle}
      accessibilityID={START_TEST_IDS.INPUT_TEXTBUTTON_SHOWPASSWORD}
      clickEvent={CLICK_EVENTS.SHOW_HIDE_PASSWORD}
      label={t(isMasked ? 'showPassword' : 'hidePassword')}
      disabled={!isEnabled}
      textColor={isEnabled ? COLORS.tuvoraFuschia : COLORS.tuvoraGrey3}
      capitalizeText
      renderLeftIcon={!words && (isMasked ? inputIcons.PwdShowIcon : inputIcons.PwdHideIcon)}
      onPress={onPress}
      isReskinDisabled={isReskinDisabled}
    >
      {words}
    </TextIconButton>
  );
}

interface EditControlProps {
  /**
   * An empty text leaves the icon without words, and the accessible label falls back to the
   * translated "edit".
   */
  label: string;
  onPress?(): void;
  /**
   * Applied after the shared style, so it can override it.
   */
  style?: StyleProp<ViewStyle>;
  isReskinDisabled?: boolean;
}

export function EditControl({ label, onPress, style, isReskinDisabled }: EditControlProps) {
  const { t } = useTranslation();
  // The same flag goes to the button below, so that link, icon and button change their look
  // together. The underline belongs to the reskin and is left out without it.
  const reskin = useReskinStyle(isReskinDisabled);
  return (
    <TextIconButton
      style={[shared.textEditIconButtonStyle, style]}
      accessibilityID={START_TEST_IDS.INPUT_TEXTBUTTON_EDIT}
      clickEvent={ScreenMap.AddressVerificationScreen}
      label={label || t('edit')}
      textColor={COLORS.tuvoraFuschia}
      textStyle={[
        reskin(ReskinTypes.font, shared.reskinLink),
        reskin(ReskinTypes.isEnabled) && shared.underline,
      ]}
      capitalizeText
      renderLeftIcon={<EditIconSvg color={reskin(ReskinTypes.color, shared.reskinIcon)} />}
      onPress={onPress}
      isReskinDisabled={isReskinDisabled}
    >
      {label}
    </TextIconButton>
  );
}
