import { StyleSheet, View } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { roboto } from '@/common/screen/fonts';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { TOUCH_SIZE } from '@/components/buttons/Touchable';
import { Sheet } from '@/components/modal/Sheet';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { getDynamicValues } from '@/content/contentTexts';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

export interface RemovalTexts {
  deleteCartItemTitle?: string;
  /** "{0}" stands for the line's name. */
  deleteCartItemDesc?: string;
  deleteCartItemNoButtonLabel?: string;
  deleteCartItemYesButtonLabel?: string;
}

interface CancelationModalProps {
  planName?: string;
  aemContent?: RemovalTexts;
  onPressYes(): void;
  /** Also for every other way out. */
  onPressNo(): void;
  /** Turn it off, in place of no longer drawing the pop-up, and it slides out. */
  isVisible?: boolean;
  onDismiss?(): void;
}

/** Asks before a line leaves the cart. */
export function CancelationModal({
  planName = '',
  aemContent: texts = {},
  onPressYes,
  onPressNo,
  isVisible = true,
  onDismiss,
}: CancelationModalProps) {
  const reskin = useReskinStyle();
  const look = reskin(ReskinTypes.font, {
    text: TextStyles.buttonBrandCta,
    color: SemanticColors.textHighlight,
  });
  const button = { capitalizeText: true, size: 16, style: styles.button, textStyle: [styles.label, look] };
  return (
    <Sheet
      isVisible={isVisible}
      title={texts.deleteCartItemTitle}
      titleTestID={TEST_IDS.CANCEL_CONFIRMATION_LABEL_HEADING}
      onClose={onPressNo}
      onDismiss={onDismiss}
      buttons={
        <View style={styles.buttons}>
          <TextIconButton
            {...button}
            accessibilityID={TEST_IDS.DELETECART_BUTTON_YES}
            clickEvent={ScreenMap.EmptyBasketScreen}
            onPress={onPressYes}
          >
            {texts.deleteCartItemYesButtonLabel}
          </TextIconButton>
          <TextIconButton
            {...button}
            accessibilityID={TEST_IDS.DELETECART_BUTTON_NO}
            clickEvent={CLICK_EVENTS.DELETE_CART_CANCEL}
            onPress={onPressNo}
          >
            {texts.deleteCartItemNoButtonLabel}
          </TextIconButton>
        </View>
      }
    >
      <Body tone="strong" testID={TEST_IDS.CANCEL_CONFIRMATION_LABEL_PLANNAME}>
        {getDynamicValues(texts.deleteCartItemDesc, [planName])}
      </Body>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 12 },
  button: { minHeight: TOUCH_SIZE },
  label: { ...roboto('700'), color: COLORS.tuvoraErrorRed },
});
