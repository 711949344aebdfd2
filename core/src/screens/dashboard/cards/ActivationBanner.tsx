import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CardText } from '@/components/cards/CardText';
import { cardStyles } from '@/components/cards/cardStyles';
import { WarningIcon } from '@/components/icons/signs';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

export interface ActivationBannerProps {
  title?: string;
  text?: string;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const strongText = SemanticColors.textStrong;

/** Tells that something is on its way, such as a new contract. */
export function ActivationBanner({ title, text, icon, style, titleStyle, textStyle }: ActivationBannerProps) {
  const reskin = useReskinStyle();
  const { saffron } = Theme.secondaryColors;
  return (
    <View
      role="status"
      style={[
        cardStyles.card,
        styles.frame,
        { borderColor: saffron },
        reskin(ReskinTypes.border, { color: SemanticColors.borderWarning }),
        style,
      ]}
    >
      {icon ?? (
        <WarningIcon
          width={20}
          height={20}
          backgroundColor="transparent"
          fill={reskin(ReskinTypes.color, { color: SemanticColors.borderWarning, old: saffron })}
        />
      )}
      <View style={cardStyles.column}>
        <CardText
          look="strong"
          style={[reskin(ReskinTypes.font, { text: TextStyles.titleSection, color: strongText }), titleStyle]}
        >
          {title}
        </CardText>
        <CardText
          look="text"
          style={[
            reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase, color: strongText }),
            textStyle,
          ]}
        >
          {text}
        </CardText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flexDirection: 'row', borderWidth: 1 } });
