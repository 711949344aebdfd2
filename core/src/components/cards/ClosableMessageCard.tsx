import { type ReactNode, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { FontFamily } from '@/common/enums/display';
import { ERROR_TYPES } from '@/common/enums/errors';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForContainer, testIDForText } from '@/common/screen/testIds';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { CloseSvg } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface ClosableMessageCardProps {
  messageText?: string;
  renderIcon?: ReactNode;
  showClose?: boolean;
  onPressClose?(): void;
  /** The message is an error, which analytics is told of. */
  errorType?: string | number | null;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A dark banner with a message. Its cross tells the caller, who takes the card away. */
export function ClosableMessageCard({
  messageText,
  renderIcon,
  showClose = true,
  onPressClose,
  errorType,
  style,
  textStyle,
}: ClosableMessageCardProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const isBritish = reskin(ReskinTypes.isGBReskinEnabled);

  useEffect(() => {
    if (!errorType || !messageText) return;
    LogsManager.getInstance().logErrorPopup(ERROR_TYPES.SYSTEM_ERROR, errorType, messageText);
    // One message is reported once, also when its error gets another name.
  }, [errorType ? messageText : errorType]);

  return (
    <View
      role="alert"
      style={[
        styles.banner,
        reskin(ReskinTypes.bg, { color: SemanticColors.bgBrand }),
        style,
        isBritish && reskin(ReskinTypes.bg, { color: SemanticColors.bgHighlight }),
        isBritish && reskin(ReskinTypes.border, { color: SemanticColors.borderHighlight, borderWidth: 1 }),
      ]}
    >
      <View style={styles.row}>
        {renderIcon && (
          <View
            {...testIDForContainer(`${TEST_IDS.CLOSABLEMESSAGE_LABEL_MESSAGE}RenderIcon`)}
            importantForAccessibility="no"
            style={styles.icon}
          >
            {renderIcon}
          </View>
        )}
        <Text
          {...testIDForText(TEST_IDS.CLOSABLEMESSAGE_LABEL_MESSAGE)}
          style={[
            styles.message,
            renderIcon ? styles.besideIcon : styles.alone,
            textStyle,
            reskin(ReskinTypes.font, {
              text: TextStyles.smallBody,
              color: isBritish ? SemanticColors.textBody : SemanticColors.textOnDark,
            }),
          ]}
        >
          {messageText}
        </Text>
        {showClose && (
          <TextIconButton
            accessibilityID={TEST_IDS.CLOSE_MESSAGE_TEXTBUTTON_CLOSE}
            label={t('close')}
            clickEvent={CLICK_EVENTS.MESSAGE_CARD_CLOSED}
            onPress={onPressClose}
            style={styles.close}
            renderRightIcon={
              <CloseSvg
                width={15}
                height={15}
                color={reskin(ReskinTypes.color, {
                  color: isBritish ? SemanticColors.iconStrong : SemanticColors.iconOnDark,
                })}
              />
            }
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    paddingHorizontal: 20,
    paddingVertical: 25,
    borderRadius: 8,
    backgroundColor: Theme.primaryColors.darkChambray,
  },
  row: { flexDirection: 'row' },
  icon: { width: 40, justifyContent: 'center' },
  message: {
    flex: 1,
    fontSize: 15,
    lineHeight: 20,
    textAlign: 'left',
    color: Theme.monochromeColors.white,
  },
  besideIcon: { alignSelf: 'center', fontFamily: FontsManager('400', FontFamily.Roboto) },
  alone: { fontFamily: FontsManager('700', FontFamily.Roboto) },
  close: { width: 25, marginRight: 8, paddingHorizontal: 0, justifyContent: 'flex-end' },
});
