import { Text, type TextProps } from 'react-native';
import { testIDForText } from '@/common/screen/testIds';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { type TextLook, textLooks } from './cardStyles';

interface CardTextProps extends TextProps {
  look: TextLook;
}

/** A text on a card, by what it is for. Without words it takes no room. */
export function CardText({ look, testID, style, children, ...props }: CardTextProps) {
  const reskin = useReskinStyle();
  if (!children) return null;
  const { classic, refreshed } = textLooks[look];
  return (
    <Text
      role={look === 'title' ? 'heading' : undefined}
      {...(testID && testIDForText(testID))}
      {...props}
      style={[classic, reskin(ReskinTypes.font, refreshed), style]}
    >
      {children}
    </Text>
  );
}
