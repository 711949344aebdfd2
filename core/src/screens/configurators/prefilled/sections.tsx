import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { OutlineInfo } from '@/components/cards/OutlineInfo';
import { DownArrowSvg, UpArrowSvg } from '@/components/icons/arrows';
import { SuccessTick } from '@/components/icons/signs';
import { FormPanel } from '@/components/layout/FormPanel';
import { Heading } from '@/components/text/Heading';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

export const Section = ({ children }: { children: ReactNode }) => (
  <FormPanel style={styles.section}>{children}</FormPanel>
);

interface FoldingSectionProps {
  heading?: string;
  headingTestID?: string;
  /** Only what is settled may be put away. */
  isSettled: boolean;
  /** Shows below the heading, folded or not. */
  subheading?: ReactNode;
  /** Shows in place of the children. */
  folded: ReactNode;
  /**
   * Unmounted while the section is folded, so input that has to outlast folding must be kept by
   * the caller.
   */
  children: ReactNode;
}

export function FoldingSection({ heading, isSettled, ...section }: FoldingSectionProps) {
  // Starts open, and stays as chosen when isSettled changes.
  const [isFolded, setFolded] = useState(false);
  // An unsettled section is open whatever was chosen before. If a folded one loses its settled
  // state, it opens by itself and folds again once settled. The button works only when settled,
  // where isOpen equals !isFolded, so setFolded(isOpen) flips the choice.
  const isOpen = !isFolded || !isSettled;
  const arrowColor = useReskinStyle()(ReskinTypes.color, { color: SemanticColors.iconLink });
  const Arrow = isOpen ? UpArrowSvg : DownArrowSvg;
  return (
    <Section>
      <View style={styles.head}>
        <Heading level={3} testID={section.headingTestID} style={styles.heading}>
          {heading}
        </Heading>
        <Touchable
          aria-label={heading}
          aria-expanded={isOpen}
          disabled={!isSettled}
          onPress={() => setFolded(isOpen)}
          style={!isSettled && styles.waiting}
        >
          <Arrow width={20} height={12} color={arrowColor} />
        </Touchable>
      </View>
      {section.subheading}
      {isOpen ? section.children : section.folded}
    </Section>
  );
}

/** What a folded section says of one of its ticks. */
export const Agreed = ({ text, isLarge }: { text?: string; isLarge?: boolean }) =>
  text ? (
    <OutlineInfo
      text={text}
      icon={<SuccessTick />}
      style={styles.agreed}
      textStyle={isLarge && styles.large}
    />
  ) : null;

const styles = StyleSheet.create({
  section: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  heading: { flex: 1 },
  waiting: { opacity: 0.3 },
  agreed: { padding: 0, borderWidth: 0 },
  large: { fontSize: 16 },
});
