import type { MixedStyleDeclaration } from '@native-html/render';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { scale } from '@/common/screen/scale';
import { testIDForContainer } from '@/common/screen/testIds';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import type { Navigation } from '@/navigation/moveTo';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface InfoBoxTitleCardProps {
  title?: string;
  /** HTML, unless `useTextComponent` says that it is plain. */
  description?: string;
  useTextComponent?: boolean;
  /** Of the screen, for links. */
  navigation?: Navigation;
  customIcon?: ReactNode;
  outlineIcon?: boolean;
  /** Begins the names for tests. */
  accessibilityID?: string;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  /** In place of the card's own. */
  descriptionStyle?: StyleProp<TextStyle>;
}

/** A white card with a title and a note. */
export function InfoBoxTitleCard({
  title,
  description = '',
  useTextComponent,
  navigation,
  customIcon,
  outlineIcon,
  accessibilityID = '',
  containerStyle,
  titleStyle,
  iconContainerStyle,
  textContainerStyle,
  descriptionStyle = styles.description,
}: InfoBoxTitleCardProps) {
  const reskin = useReskinStyle();
  const holder = (id: string) =>
    ({ ...testIDForContainer(accessibilityID + id), importantForAccessibility: 'no' }) as const;
  return (
    <View style={[styles.card, containerStyle]}>
      {title ? (
        <Text
          testID={accessibilityID + TEST_IDS.INFO_BOX_TITLE_CARD_TITLE}
          role="heading"
          style={[
            styles.title,
            reskin(ReskinTypes.font, { text: TextStyles.h4, color: SemanticColors.textHighlight }),
            titleStyle,
          ]}
        >
          {title}
        </Text>
      ) : null}
      <View style={[styles.row, Boolean(title) && styles.belowTitle]}>
        <View {...holder(TEST_IDS.INFO_LIGHT_BLUE_ICON)} style={[styles.icon, iconContainerStyle]}>
          {customIcon || iconMapping[outlineIcon ? 'infoIconBlue' : 'infoLightBlueIconx2']}
        </View>
        <View
          {...holder(TEST_IDS.INFO_BOX_TITLE_CARD_DESCRIPTION)}
          style={[styles.descriptionBox, textContainerStyle]}
        >
          {useTextComponent ? (
            <Text style={[descriptionStyle, reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase })]}>
              {description}
            </Text>
          ) : (
            <HTMLTextComponent
              text={description}
              isFlush
              navigation={navigation}
              baseStyle={StyleSheet.flatten(descriptionStyle) as MixedStyleDeclaration}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    padding: 20,
    borderRadius: 12,
    backgroundColor: Theme.monochromeColors.white,
  },
  title: {
    fontFamily: FontsManager('700', FontFamily.Chiswick),
    fontSize: scale(18),
    color: Theme.primaryColors.tuvoraChambray,
  },
  row: { flexDirection: 'row' },
  belowTitle: { marginTop: 15 },
  icon: { width: 20, height: 20 },
  descriptionBox: { flex: 1, marginHorizontal: 10 },
  description: {
    fontFamily: FontsManager('400', FontFamily.Roboto),
    fontSize: scale(14),
    lineHeight: scale(20),
    color: Theme.primaryColors.darkChambray,
  },
});
