/*
 * Shows a warning box with an optional icon, a title and an HTML message that names the phone the
 * eSIM is for. The brand and model come from the store, are escaped, and replace the placeholder
 * in the message before it is cleaned and rendered. The box and its title row are both pressable
 * and call the same handler, while links in the message get the navigation object.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { escapeHtml } from '@/common/html/build';
import { removeUnwantedLinesAndTagsHtml } from '@/common/html/clean';
import type { RootState } from '@/common/store/stateAccess';
import { Touchable } from '@/components/buttons/Touchable';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Body } from '@/components/text/Body';
import { getDynamicValues } from '@/content/contentTexts';
import type { Navigation } from '@/navigation/moveTo';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

export interface ESimAlertContent {
  icon?: string;
  /**
   * The title row is also what assistive technology finds as the button, so this text is the
   * button's name.
   */
  title?: string;
  /** HTML; "{0}" stands for the buyer's phone. */
  warningMessage?: string;
}

interface ESimAlertBannerProps {
  aemContent?: ESimAlertContent;
  onPress(): void;
  /** For the links of the message. */
  navigation?: Navigation;
  style?: StyleProp<ViewStyle>;
}

/** Warns the buyer of an eSIM that it is for one phone. A press leads back to a plastic SIM. */
export function ESimAlertBanner({ aemContent = {}, onPress, navigation, style }: ESimAlertBannerProps) {
  const reskin = useReskinStyle();
  const { phoneBrand, phoneModal } = useSelector(({ oldReducer }: RootState) => oldReducer.eSIMConfigs);
  // The phone becomes part of HTML, so it is escaped first; otherwise a "<" in a brand or model
  // would be read as markup. Brand "Nimbus" and model "X2" give "Nimbus X2". If both are missing,
  // a single space fills the placeholder, not the word "undefined".
  const phone = escapeHtml(`${phoneBrand ?? ''} ${phoneModal ?? ''}`);
  const color = reskin(ReskinTypes.color, {
    color: SemanticColors.textBody,
    old: Theme.monochromeColors.black,
  });
  return (
    // The title is the control, so that a link in the message doesn't lie within one.
    <Touchable
      accessible={false}
      onPress={() => onPress()}
      style={[
        styles.box,
        reskin(ReskinTypes.bg, { color: SemanticColors.bgWarningSubtle }),
        reskin(ReskinTypes.border, { color: SemanticColors.borderWarning }),
        style,
      ]}
    >
      <Touchable onPress={() => onPress()} style={styles.head}>
        {aemContent.icon ? <ImageSvgUri iconUri={aemContent.icon} svgStyle={icon} imageStyle={icon} /> : null}
        <Body bold tone="strong" style={styles.title}>
          {aemContent.title}
        </Body>
      </Touchable>
      <View>
        <HTMLTextComponent
          text={removeUnwantedLinesAndTagsHtml(getDynamicValues(aemContent.warningMessage, [phone]))}
          navigation={navigation}
          isFlush
          baseStyle={{ fontSize: 14, lineHeight: 20, color }}
        />
      </View>
    </Touchable>
  );
}

/**
 * Passed to the image as both svgStyle and imageStyle, so the icon keeps one size.
 */
const icon = { width: 23, height: 21 };

const styles = StyleSheet.create({
  box: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Theme.secondaryColors.saffron,
    backgroundColor: Theme.secondaryColors.lightYellow,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
});
