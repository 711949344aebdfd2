import { StyleSheet } from 'react-native';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { Heading } from '@/components/text/Heading';

interface PanelHeadProps {
  title?: string;
  /** HTML. */
  description?: string;
}

/** What a panel is about, in its middle. */
export const PanelHead = ({ title, description }: PanelHeadProps) => (
  <>
    {Boolean(title) && (
      <Heading level={1} style={styles.centred}>
        {title}
      </Heading>
    )}
    {Boolean(description) && <HTMLTextComponent isFlush text={description} baseStyle={styles.centred} />}
  </>
);

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
