import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { linksOutside } from '@/components/cards/linksOutside';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { HTMLTextComponent, type HTMLTextComponentProps } from '@/components/html/HTMLTextComponent';

interface ConsentTextProps {
  /** HTML. */
  text?: string;
  /** Without them its links open outside the app, so that the ticks stay. */
  links?: HTMLTextComponentProps['renderersProps'];
}

interface ConsentRowProps extends ConsentTextProps {
  isTicked: boolean;
  onChange(isTicked: boolean): void;
  testID?: string;
  /** In place of `text`. */
  children?: ReactNode;
}

/** What the customer agrees to, beside the box that says so. The screen holds the tick. */
export function ConsentRow({ text, links, isTicked, onChange, testID, children }: ConsentRowProps) {
  return (
    <TVCheckBox isHtml defaultChecked={isTicked} onCheckChanged={onChange} accessibilityID={testID}>
      {children ?? <ConsentText text={text} links={links} />}
    </TVCheckBox>
  );
}

/** A text among such rows. `isIndented` puts it in line with their texts. */
export function ConsentText({
  text,
  links = linksOutside,
  isIndented = false,
}: ConsentTextProps & { isIndented?: boolean }) {
  if (!text) return null;
  return (
    <View style={isIndented && styles.indented}>
      <HTMLTextComponent text={text} renderersProps={links} isFlush />
    </View>
  );
}

const styles = StyleSheet.create({ indented: { paddingLeft: 44 } });
