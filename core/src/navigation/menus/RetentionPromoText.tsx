import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForText } from '@/common/screen/testIds';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface RetentionPromoTextProps {
  promoMonths?: number | null;
  /** In percent. */
  promoDiscount?: number | null;
  /* "{0}" stands for the months, "{1}" for the percentage. */
  partialPromo?: string;
  freeMonthsPromo?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A badge that says what a contract costs less, or that its first months are free. */
export function RetentionPromoText({
  promoMonths,
  promoDiscount,
  partialPromo,
  freeMonthsPromo,
  containerStyle,
  textStyle,
}: RetentionPromoTextProps) {
  const reskin = useReskinStyle();
  if (!promoMonths && !promoDiscount) return null;
  const template = promoDiscount && promoDiscount < 100 ? partialPromo : freeMonthsPromo;
  const text = getDynamicValues(template, [promoMonths, promoDiscount]);
  if (!text) return null;
  return (
    <View
      testID={TEST_IDS.CONTAINER + TEST_IDS.PROMO_TEXT_ID}
      style={[
        retentionPromoTextStyles.container,
        containerStyle,
        reskin(ReskinTypes.bg, { color: SemanticColors.buttonPrimaryBg }),
      ]}
    >
      <Text
        {...testIDForText(TEST_IDS.PROMO_TEXT_ID)}
        style={[
          retentionPromoTextStyles.text,
          textStyle,
          reskin(ReskinTypes.font, {
            text: TextStyles.titleSection,
            color: SemanticColors.buttonPrimaryText,
          }),
        ]}
      >
        {text}
      </Text>
    </View>
  );
}

export const retentionPromoTextStyles = StyleSheet.create({
  container: {
    marginLeft: 10,
    marginRight: 10,
    marginVertical: 3,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 30,
    backgroundColor: Theme.secondaryColors.darkFuschia,
  },
  text: { color: COLORS.tuvoraWhite, fontFamily: FontsManager('700', FontFamily.Roboto), fontSize: 13 },
  smallText: { fontSize: 10 },
});
