import { StyleSheet, View } from 'react-native';
import { linksOutside } from '@/components/cards/linksOutside';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { IdealSvg } from '@/components/icons/payments';
import { Heading } from '@/components/text/Heading';

interface IdealTermsProps {
  /** HTML. Its links open outside the app, so that the tick stays. */
  terms?: string;
  isAccepted: boolean;
  onChange(isAccepted: boolean): void;
  /** Of the box; "true" or "false" follows it. */
  testID: string;
}

/** The terms of an iDEAL payment, beside the box that accepts them. */
export function IdealTerms({ terms, isAccepted, onChange, testID }: IdealTermsProps) {
  return (
    <TVCheckBox
      isHtml
      defaultChecked={isAccepted}
      onCheckChanged={onChange}
      accessibilityID={`${testID}${isAccepted}`}
    >
      <HTMLTextComponent text={terms} renderersProps={linksOutside} isFlush />
    </TVCheckBox>
  );
}

/** Heads what explains an iDEAL payment. */
export function IdealHeading({ title }: { title?: string }) {
  return (
    <View style={styles.row}>
      <Heading level={3} style={styles.title}>
        {title}
      </Heading>
      <IdealSvg width={60} height={39} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flex: 1 },
});
