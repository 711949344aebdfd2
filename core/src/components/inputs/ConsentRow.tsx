import type { ReactNode } from 'react';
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

/** A text among such rows. */
export const ConsentText = ({ text, links = linksOutside }: ConsentTextProps) =>
  text ? <HTMLTextComponent text={text} renderersProps={links} isFlush /> : null;
