import { StyleSheet, View } from 'react-native';
import { RichHTMLTextComponent } from '@/components/html/RichHTMLTextComponent';
import { Heading } from '@/components/text/Heading';
import type { Navigation } from '@/navigation/moveTo';
import { SemanticColors } from '@/theme/designTokens';
import { FONTS } from '@/theme/fontTable';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface LanguageInfoCardProps {
  title?: string;
  /** HTML. */
  description?: string;
  navigation: Navigation;
}

const tags = { p: { margin: 0 } };
const fonts = [FONTS.RobotoBlack, FONTS.ChiswickBold];

/** What the choice of a language does, and what it doesn't. */
export function LanguageInfoCard({ title, description, navigation }: LanguageInfoCardProps) {
  const reskin = useReskinStyle();
  return (
    <View style={[styles.card, reskin(ReskinTypes.border, { color: SemanticColors.borderWeak })]}>
      {title ? <Heading level={3}>{title}</Heading> : null}
      {description ? (
        <RichHTMLTextComponent
          text={description}
          navigation={navigation}
          tagsStyles={tags}
          systemFonts={fonts}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 16, borderWidth: 1, borderRadius: 12, borderColor: Theme.monochromeColors.grey4 },
});
