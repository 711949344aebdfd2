import { Image, View } from 'react-native';
import { toContentUrl } from '@/common/links/url';
import { useScreenWidth } from '@/common/screen/scale';
import { followLink } from '@/common/slots';
import { Touchable } from '@/components/buttons/Touchable';
import { useImageAspectRatio } from '@/components/images/useImageAspectRatio';
import { Text } from '@/components/kit/Text';
import { TextStyles } from '@/theme/designTokens';
import { useTheme } from '@/theme/ThemeProvider';
import { type ReviewSummaryContent, TrustPilot } from '../reviews/TrustPilot';
import { type PromoBubbleContent, PromoBubbles } from './PromoBubbles';

interface Section {
  imageSection?: { image?: { mobile?: { src?: string; alt?: string } }; promoBubble?: PromoBubbleContent };
  textSection?: {
    title?: { text?: string };
    description?: string;
    /** The first is where the picture leads. */
    ctas?: { link?: string; appNavigationLink?: string }[];
  };
}

export interface TextImageBannerContent {
  /** Only the first one shows. */
  sections?: Section[];
  trustpilot?: ReviewSummaryContent;
}

/** Of a picture whose own size isn't known. */
const USUAL_HEIGHT = 200;

/** The head of a page in the refreshed look: the customers' verdict, a title, and a picture that leads on. */
export function HeroBanner({ data }: { data?: TextImageBannerContent }) {
  const { components, colors } = useTheme();
  const looks = components.heroBanner;
  const { imageSection, textSection } = data?.sections?.[0] ?? {};
  const { src, alt } = imageSection?.image?.mobile ?? {};
  const address = (src && toContentUrl(src)) || undefined;
  const screenWidth = useScreenWidth();
  const height = screenWidth / useImageAspectRatio(address, screenWidth / USUAL_HEIGHT);
  if (!data) return null;

  const cta = textSection?.ctas?.[0];
  const follow = () => cta && followLink(cta.link, { appNavigationLink: cta.appNavigationLink });
  const { text } = colors.semantic;
  return (
    <View style={looks.mainContainer}>
      <View style={looks.trustPilotContainer}>
        {data.trustpilot && (
          <TrustPilot trustPilot={data.trustpilot} separator=" " style={{ justifyContent: 'flex-start' }} />
        )}
        <Text role="heading" aria-level={1} variant={TextStyles.h3} style={{ color: text['text-brand'] }}>
          {textSection?.title?.text}
        </Text>
        <Text variant={TextStyles.defaultBodyBase} style={{ color: text['text-body'] }}>
          {textSection?.description}
        </Text>
      </View>
      {/* The bubbles take presses too, but stand beside the button: a screen reader would skip them inside it. */}
      <Touchable accessible={false} onPress={follow} style={looks.container}>
        <Touchable aria-label={alt || 'Hero banner'} onPress={follow} pressedStyle={cta ? undefined : null}>
          {address && <Image source={{ uri: address }} alt={alt ?? ''} style={[looks.image, { height }]} />}
        </Touchable>
        {imageSection?.promoBubble && <PromoBubbles data={imageSection.promoBubble} />}
      </Touchable>
    </View>
  );
}
