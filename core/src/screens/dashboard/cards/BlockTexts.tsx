import { View } from 'react-native';
import { CardText } from '@/components/cards/CardText';
import { cardStyles } from '@/components/cards/cardStyles';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';

export interface BlockTextsContent {
  titleIcon?: string;
  title?: string;
  subTitle?: string;
}

const iconSize = { width: 20, height: 20 };

/** The head of a content block: its icon beside a title over a text. */
export const BlockTexts = ({ content: { titleIcon, title, subTitle } }: { content: BlockTextsContent }) => (
  <View style={[cardStyles.row, { flexShrink: 1, alignItems: 'flex-start' }]}>
    {titleIcon ? <ImageSvgUri iconUri={titleIcon} imageStyle={iconSize} svgStyle={iconSize} /> : null}
    <View style={cardStyles.column}>
      <CardText look="title">{title}</CardText>
      <CardText look="text">{subTitle}</CardText>
    </View>
  </View>
);
