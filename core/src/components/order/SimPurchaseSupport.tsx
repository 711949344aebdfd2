/*
 * Shows a centred support card with a help icon, a heading, a phone number to press and the
 * opening hours. Each of the three texts has a fallback, so the card can be drawn without page
 * content. The number is worked out once, then used both for the visible text and for the call, so
 * the two can't differ.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { callPhoneNumber } from '@/common/links/phone';
import { FontsManager } from '@/common/screen/fonts';
import { Touchable } from '@/components/buttons/Touchable';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { HelpIconSvg } from '@/components/icons/things';
import { buildValues } from '@/platform/buildValues';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

/** The fields of a page's informative card. */
export interface SupportCardContent {
  /**
   * Missing or empty, it gives way to a fixed English text, and so do the opening hours.
   */
  heading?: string;
  helplineNumber?: string;
  /** HTML: the opening hours. */
  moreInfo?: string;
}

/** Whom to call about an order, and when. */
export function SimPurchaseSupport({
  heading,
  helplineNumber,
  moreInfo,
  style,
}: SupportCardContent & { style?: StyleProp<ViewStyle> }) {
  const reskin = useReskinStyle();
  // Uses || and not ??, so an empty number from the page falls back to the build's default as
  // well. With a default of "333", a helplineNumber of "" shows and calls 333.
  const number = helplineNumber || buildValues.defaultHelplineNumber || '';
  return (
    <View style={[styles.card, style]}>
      <HelpIconSvg stroke={reskin(ReskinTypes.color, { color: SemanticColors.iconLink })} />
      <Text
        role="heading"
        aria-level={3}
        style={[
          styles.heading,
          reskin(ReskinTypes.font, { text: TextStyles.buttonBrandCta, color: SemanticColors.textStrong }),
        ]}
      >
        {heading || 'Questions About Order?'}
      </Text>
      <Touchable role="link" onPress={() => callPhoneNumber(number)} style={styles.call}>
        <Text
          style={[
            styles.number,
            reskin(ReskinTypes.font, { text: TextStyles.h5, color: SemanticColors.textBrand }),
          ]}
        >
          {number}
        </Text>
      </Touchable>
      <HTMLTextComponent
        isFlush
        text={moreInfo || 'Available on working days from 9 a.m. - 5 p.m'}
        baseStyle={styles.moreInfo}
      />
    </View>
  );
}

const { black } = Theme.monochromeColors;
/**
 * Shares font family and centring between the three texts. "as const" keeps textAlign as the
 * literal 'center'; as a plain string it wouldn't fit the type of a text style. It has to be
 * defined above the styles, which call it while the module loads.
 */
const display = (weight: '400' | '600' | '700') =>
  ({ fontFamily: FontsManager(weight, FontFamily.Chiswick), textAlign: 'center' }) as const;

const styles = StyleSheet.create({
  card: { alignItems: 'center', padding: 20 },
  heading: { ...display('600'), marginTop: 20, fontSize: 16, color: Theme.primaryColors.tuvoraChambray },
  call: { marginTop: 20, marginBottom: 12 },
  number: { ...display('700'), fontSize: 21, color: black },
  moreInfo: { ...display('400'), fontSize: 14, color: black },
});
