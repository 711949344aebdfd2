import { StyleSheet, View } from 'react-native';
import { EXPAND, TOP_RIGHT_ALIGNMENT } from '@/common/constants/contentValues';
import { Text } from '@/components/kit/Text';
import { useTheme } from '@/theme/ThemeProvider';

export interface Bubble {
  title?: string;
  preTitle?: { text?: string };
  items?: string[];
  /** "expand" shows the items. */
  version?: { mobile?: string };
  styleVariant?: string;
}

export interface PromoBubbleContent {
  main?: Bubble;
  secondary?: Bubble;
  alignment?: string;
}

/** What a promotion calls out, laid over the lower edge of the picture above it. */
export function PromoBubbles({ data: { main = {}, secondary, alignment } }: { data: PromoBubbleContent }) {
  const looks = useTheme().components.promoBubble;
  if (secondary && Object.keys(main).length === 0) {
    return (
      <View style={looks.promoBubbleContainer}>
        <BubblePromoSecondaryCard {...secondary} />
      </View>
    );
  }
  return (
    <View style={looks.promoBubbleContainer}>
      <View
        style={[styles.overMain, alignment === TOP_RIGHT_ALIGNMENT ? looks.bubbleMargin : looks.noMargin]}
      >
        <PromoBubble {...secondary} />
      </View>
      <PromoBubble {...main} mainComponent />
    </View>
  );
}

export function PromoBubble({
  title,
  items,
  version,
  styleVariant,
  mainComponent,
}: Bubble & { mainComponent?: boolean }) {
  const looks = useTheme().components.promoBubble;
  const isLight = styleVariant === 'secondary';
  const dark = styleVariant === 'tertiary' ? looks.tertiaryContainer : looks.primaryContainer;
  const ink = isLight ? looks.darkText : looks.lightText;
  const lines = (mainComponent && version?.mobile === EXPAND && items) || [];
  return (
    <View
      style={[
        mainComponent ? looks.mainContainer : looks.secondaryView,
        isLight ? looks.secondaryContainer : dark,
        // A bubble with nothing to say keeps its room, but is no blot on the picture.
        !title && !lines.length && styles.unseen,
      ]}
    >
      {title ? <Text style={[looks.title, ink]}>{title}</Text> : null}
      {lines.map((line, index) => (
        <Text key={index} style={[looks.item, ink]}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const cardVariants = ['primary', 'secondary', 'tertiary'] as const;

const variantOf = ({ styleVariant }: Bubble) =>
  cardVariants.find((known) => known === styleVariant) ?? 'quaternary';

/** A promotion of one bubble: a small line over a large one. */
export function BubblePromoSecondaryCard(bubble: Bubble) {
  const looks = useTheme().components.bubblePromoSecondaryCard;
  return (
    <View style={[looks.container, looks[variantOf(bubble)].containerBackground]}>
      <PreTitle {...bubble} />
      <Title {...bubble} />
    </View>
  );
}

function PreTitle(bubble: Bubble) {
  const looks = useTheme().components.promoBubblePreTitle;
  const text = bubble.preTitle?.text;
  return text ? <Text style={[looks.text, looks[variantOf(bubble)].textColor]}>{text}</Text> : null;
}

function Title(bubble: Bubble) {
  const looks = useTheme().components.promoBubbleTitle;
  return bubble.title ? (
    <Text style={[looks.text, looks[variantOf(bubble)].textColor]}>{bubble.title}</Text>
  ) : null;
}

const styles = StyleSheet.create({
  // No further than the main bubble's padding, so that it covers none of its words.
  overMain: { top: 14, zIndex: 2 },
  unseen: { opacity: 0 },
});
