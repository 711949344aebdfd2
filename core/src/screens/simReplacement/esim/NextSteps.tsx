import { StyleSheet, View } from 'react-native';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { FormPanel } from '@/components/layout/FormPanel';
import { Heading } from '@/components/text/Heading';

interface NextStepsProps {
  block?: {
    title?: string;
    /** The description is HTML. */
    items?: { icon?: string; title?: string; description?: string }[];
  };
}

/** What is left to do, a card for each step. */
export function NextSteps({ block }: NextStepsProps) {
  if (!block) return null;
  const { title, items = [] } = block;
  return (
    <View style={styles.steps}>
      {Boolean(title) && <Heading level={2}>{title}</Heading>}
      {items.map((step, index) => (
        <FormPanel key={index} style={styles.step}>
          {Boolean(step.icon) && (
            <ImageSvgUri iconUri={step.icon} imageStyle={styles.icon} svgStyle={styles.icon} />
          )}
          <View style={styles.texts}>
            {Boolean(step.title) && <Heading level={3}>{step.title}</Heading>}
            <HTMLTextComponent isFlush text={step.description} />
          </View>
        </FormPanel>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { gap: 12, marginHorizontal: 20 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: 4 },
});
