import type { MixedStyleDeclaration } from '@native-html/render';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type ColorValue,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForContainer, testIDForText } from '@/common/screen/testIds';
import { Button } from '@/components/buttons/Button';
import { linksOutside } from '@/components/cards/linksOutside';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { CrossSVG } from '@/components/icons/signs';
import { ElectricityIconSVG } from '@/components/icons/things';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { CloseControl } from './CloseControl';

export interface ConfirmCardProps {
  onClose?(): void;
  onConfirm?(): void;
  onCancel?(): void;
  title?: string;
  description?: string;
  isHtmlTextDescription?: boolean;
  icon?: ReactNode;
  hideIcon?: boolean;
  confirmTitle?: string;
  cancelTitle?: string;
  hideCancel?: boolean;
  /** Asks for consent with a box: without its tick nothing is confirmed. */
  isCheckBox?: boolean;
  consentText?: string;
  isConfirmButtonDisabled?: boolean;
  /** Asks in the quieter way of the payment pages. */
  paymentMethodFlow?: boolean;
  crossIconColor?: ColorValue;

  containerStyle?: StyleProp<ViewStyle>;
  headingTextStyle?: StyleProp<TextStyle>;
  /** Of the title, in place of the refreshed look's font. */
  textStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  consentContainerStyle?: StyleProp<ViewStyle>;
  confirmButtonStyle?: StyleProp<ViewStyle>;
  confirmButtonTextStyle?: StyleProp<TextStyle>;
  cancelButtonStyle?: StyleProp<ViewStyle>;
  cancelButtonTextStyle?: StyleProp<TextStyle>;
}

/** The question in the classic look. It forgets the tick when it goes. */
export function ConfirmCard({
  onClose,
  onConfirm,
  onCancel,
  title,
  description,
  isHtmlTextDescription,
  icon,
  hideIcon,
  confirmTitle,
  cancelTitle,
  hideCancel,
  isCheckBox = false,
  consentText,
  isConfirmButtonDisabled = false,
  paymentMethodFlow,
  crossIconColor,
  containerStyle,
  headingTextStyle,
  textStyle,
  descriptionStyle,
  consentContainerStyle,
  confirmButtonStyle,
  confirmButtonTextStyle,
  cancelButtonStyle,
  cancelButtonTextStyle,
}: ConfirmCardProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const [isTicked, setTicked] = useState(false);
  const lacksConsent = isCheckBox && !isTicked;
  const frame = SemanticColors.buttonOutlineSecondaryBorder;

  return (
    <View style={[styles.card, containerStyle]}>
      <CloseControl onPress={onClose} style={styles.close} testID={TEST_IDS.CLOSE_POPUP_CROSS_BUTTON}>
        {paymentMethodFlow ? (
          <CrossSVG strokeWidth={1.5} color={monochromeColors.grey0} />
        ) : (
          <CrossSVG color={crossIconColor} />
        )}
      </CloseControl>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content} bounces={false}>
        {!hideIcon && (icon || <ElectricityIconSVG />)}
        {title ? (
          <Text
            {...testIDForText(TEST_IDS.CONFIRM_CANCEL_POPUP_LABEL_TITLE)}
            role="heading"
            style={[
              styles.title,
              paymentMethodFlow && { fontFamily: regularFont },
              headingTextStyle,
              textStyle ??
                reskin(ReskinTypes.font, { text: TextStyles.h4, color: SemanticColors.textHighlight }),
            ]}
          >
            {title}
          </Text>
        ) : null}
        {description && isHtmlTextDescription ? (
          <View style={styles.html}>
            <AppHtmlRenderer
              source={{ html: description }}
              isFlush
              baseStyle={StyleSheet.flatten([bodyText, descriptionStyle]) as MixedStyleDeclaration}
              renderersProps={linksOutside}
            />
          </View>
        ) : description ? (
          <Text
            {...testIDForText(TEST_IDS.CONFIRM_CANCEL_POPUP_LABEL_DESC)}
            style={[
              styles.description,
              descriptionStyle,
              reskin(ReskinTypes.font, { text: TextStyles.titleSection, color: SemanticColors.textStrong }),
            ]}
          >
            {description}
          </Text>
        ) : null}
        {isCheckBox && (
          <View
            {...testIDForContainer(TEST_IDS.CONFIRM_CANCEL_CONSENT_CHECK + isTicked)}
            importantForAccessibility="no"
            style={[styles.consent, consentContainerStyle]}
          >
            <TVCheckBox isHtml onCheckChanged={setTicked}>
              <Text
                {...testIDForText(TEST_IDS.CONFIRM_CANCEL_CONSENT_CONTENT)}
                style={[styles.consentText, reskin(ReskinTypes.font, { text: TextStyles.smallBody })]}
              >
                {consentText}
              </Text>
            </TVCheckBox>
          </View>
        )}
        <Button
          capitalize
          accessibilityID={TEST_IDS.CONFIRM_CANCELPP_BUTTON_CONFIRM}
          clickEvent={CLICK_EVENTS.CONFIRM_CANCEL_POPUP_MODAL}
          disabled={lacksConsent || isConfirmButtonDisabled}
          onPress={onConfirm}
          style={[styles.button, lacksConsent && styles.withoutConsent, confirmButtonStyle]}
          textStyle={confirmButtonTextStyle}
        >
          {confirmTitle || t('confirmButton')}
        </Button>
        {!hideCancel && (
          <Button
            outline
            capitalize
            outlineColor={primaryColors.tuvoraChambray}
            accessibilityID={TEST_IDS.CONFIRM_CANCELPP_BUTTON_CANCEL}
            clickEvent={CLICK_EVENTS.CANCEL_CONFIRM_CANCEL_POPUP_MODAL}
            onPress={onCancel}
            style={[styles.button, cancelButtonStyle]}
            textStyle={[{ color: primaryColors.tuvoraChambray }, cancelButtonTextStyle]}
            reskinViewStyle={reskin(ReskinTypes.border, { color: frame })}
            reskinTextStyle={reskin(ReskinTypes.font, { text: TextStyles.buttonBrandCta, color: frame })}
          >
            {cancelTitle || t('cancelButton')}
          </Button>
        )}
      </ScrollView>
    </View>
  );
}

const { primaryColors, monochromeColors } = Theme;
const regularFont = FontsManager('400', FontFamily.Roboto);

const bodyText: TextStyle = {
  fontSize: 14,
  lineHeight: 20,
  textAlign: 'center',
  color: primaryColors.darkChambray,
};

const styles = StyleSheet.create({
  html: { alignSelf: 'stretch', marginHorizontal: 20, marginVertical: 20 },
  card: {
    maxHeight: '80%',
    marginHorizontal: 25,
    borderRadius: 10,
    backgroundColor: monochromeColors.white,
  },
  close: { alignSelf: 'flex-end', margin: 16, marginBottom: 4 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center' },
  title: {
    marginTop: 20,
    marginHorizontal: 20,
    fontFamily: FontsManager('700', FontFamily.Roboto),
    fontSize: 21,
    lineHeight: 27,
    textAlign: 'center',
    color: primaryColors.darkChambray,
  },
  description: {
    marginHorizontal: 10,
    marginVertical: 20,
    ...bodyText,
  },
  consent: { alignSelf: 'stretch', marginHorizontal: 40, marginBottom: 20 },
  consentText: { fontFamily: regularFont, fontSize: 12, lineHeight: 17, color: monochromeColors.grey0 },
  button: { alignSelf: 'stretch', marginHorizontal: 20, marginBottom: 20 },
  withoutConsent: { backgroundColor: primaryColors.lightChambray },
});
