import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { textLooks } from '@/screens/dashboard/cards/cardStyles';
import { Theme } from '@/theme/palette';

interface ExtraNameProps {
  /** HTML: the number of countries stands out. */
  name: string;
  look?: 'text' | 'title';
  isLocked?: boolean;
}

export function ExtraName({ name, look = 'text', isLocked }: ExtraNameProps) {
  const color = isLocked && { color: Theme.monochromeColors.grey1 };
  return <HTMLTextComponent isFlush text={name} baseStyle={{ ...textLooks[look].classic, ...color }} />;
}
