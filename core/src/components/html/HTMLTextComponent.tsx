import { View } from 'react-native';
import { HtmlText, type HtmlTextProps } from './HtmlText';
import { type HtmlLinkOptions, routeHtmlLink } from './routeHtmlLink';
import { type TextLook, useTextLook } from './textLook';

export interface HTMLTextComponentProps
  extends TextLook,
    Pick<HtmlLinkOptions, 'navigation' | 'currentFlow' | 'onAnchorPress'>,
    Pick<HtmlTextProps, 'systemFonts' | 'renderersProps' | 'isFlush'> {
  text?: string | null;
  /** Names the text for tests. The box stays out of a screen reader's way, which has to reach the links. */
  accessibilityID?: string;
}

/** A text of the content whose links lead where they should. Own `renderersProps` take the links over. */
export function HTMLTextComponent({
  text,
  tagsStyles,
  reskinTags,
  baseStyle,
  isReskinDisabled,
  systemFonts,
  renderersProps,
  isFlush,
  accessibilityID,
  navigation,
  currentFlow,
  onAnchorPress,
}: HTMLTextComponentProps) {
  const look = useTextLook({ tagsStyles, reskinTags, baseStyle, isReskinDisabled });
  const links: HtmlTextProps['renderersProps'] = {
    a: {
      onPress: (event, link, attributes) =>
        routeHtmlLink(event, link, attributes, { navigation, currentFlow, onAnchorPress }),
    },
  };
  return (
    <View testID={accessibilityID}>
      <HtmlText
        {...look}
        html={text}
        systemFonts={systemFonts}
        isFlush={isFlush}
        renderersProps={renderersProps ?? links}
      />
    </View>
  );
}
