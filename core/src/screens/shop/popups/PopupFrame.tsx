/*
 * Draws a card with a promotion strip, a row with the title and a close control, and a body for
 * the children it is given. Strip and header sit outside the ScrollView, so they stay in place
 * while the body moves. Whether the card is open is up to the caller: the cross merely calls
 * onPressClose.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { isVariantPrimaryOnGlobalConfig } from '@/common/purchase/planLists';
import { testIDForText } from '@/common/screen/testIds';
import { iconMapping } from '@/components/icons/iconMapping';
import { CloseControl } from '@/components/popups/CloseControl';
import { TEST_IDS } from '@/components/testIds';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { offerLooks, offerStyles as styles } from '../offers/offerStyles';
import { PromotionStrip } from '../offers/PromotionStrip';

interface PopupFrameProps {
  title?: string | null;
  bannerText?: string | null;
  onPressClose?(): void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The card in a pop-up: it scrolls where the screen is too short for it. */
export function PopupFrame({ title, bannerText, onPressClose, style, children }: PopupFrameProps) {
  const reskin = useReskinStyle();
  // Follows the window, so the limit below is worked out anew when the device is rotated.
  const { height } = useWindowDimensions();
  // In a window 800 high the card grows to 680 at most. The caller's style comes last and can
  // override that limit.
  return (
    <View style={[styles.card, reskin(ReskinTypes.bg, offerLooks.card), { maxHeight: height * 0.85 }, style]}>
      <PromotionStrip text={bannerText} isStrong={isVariantPrimaryOnGlobalConfig()} />
      <View style={styles.sheetHeader}>
        <Text
          role="heading"
          {...testIDForText(TEST_IDS.POPUPCARD_LABEL_HEADER)}
          style={[styles.sheetTitle, reskin(ReskinTypes.font, offerLooks.sheetTitle)]}
        >
          {title}
        </Text>
        <CloseControl
          onPress={onPressClose}
          testID={TEST_IDS.POPUPCARD_TEXTBUTTON_CLOSE}
          style={styles.close}
        >
          {iconMapping.iconCrossGray}
        </CloseControl>
      </View>
      <ScrollView style={styles.sheetScroll} contentContainerStyle={styles.sheetBody}>
        {children}
      </ScrollView>
    </View>
  );
}
