import { StyleSheet, View } from 'react-native';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Heading } from '@/components/text/Heading';
import { useTint } from '../journey/Notice';

export interface LeftIconTitleDescriptionProps {
  /** A picture of the content. */
  icon?: string;
  title?: string;
  /** HTML. */
  description?: string;
}

/** A tinted card in a panel. */
export function LeftIconTitleDescription({ icon, title, description }: LeftIconTitleDescriptionProps) {
  const { backgroundColor } = useTint('highlight');
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <View style={styles.head}>
        {Boolean(icon) && <ImageSvgUri iconUri={icon} imageStyle={styles.icon} svgStyle={styles.icon} />}
        {Boolean(title) && (
          <Heading level={3} style={styles.title}>
            {title}
          </Heading>
        )}
      </View>
      {Boolean(description) && <HTMLTextComponent isFlush text={description} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 40, height: 40, resizeMode: 'contain' },
  title: { flex: 1 },
});
