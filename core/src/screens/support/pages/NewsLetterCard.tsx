import { useTranslation } from 'react-i18next';
import { Image, Text, View } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { NewsLetterAction } from '@/analytics/logTypes';
import { REWARDS_PAGE } from '@/common/constants/navigationLinks';
import { addHeaderTagWithText } from '@/common/html/build';
import { removeHtmlTags } from '@/common/html/clean';
import { toContentUrl } from '@/common/links/url';
import { followLink } from '@/common/slots';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { linksOutside } from '@/components/cards/linksOutside';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { useImageAspectRatio } from '@/components/images/useImageAspectRatio';
import type { FeatureBlocks } from '@/content/blocks/featureBlocks';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { newsLooks as looks, newsTags, newsStyles as styles } from './newsStyles';

/** Editors fill in the pieces that they need, and choose the colours. */
interface NewsContent {
  backgroundColor?: string;
  titleFields?: { title?: string; titleColor?: string; headingTag?: string };
  imageFields?: { image?: string; imageLink?: string; appNavigationLink?: string };
  promotion?: { title?: string; description?: string; backgroundColor?: string; borderColor?: string };
  headingFields?: { heading?: string; headingColor?: string; headingTag?: string };
  subHeadingFields?: { subHeading?: string; subHeadingColor?: string; headingTag?: string };
  descriptiveTextFields?: { descriptiveText?: string; backgroundColor?: string };
  ctaFields?: {
    ctaText?: string;
    ctaLink?: string;
    appNavigationLink?: string;
    ctaBackgroundColor?: string;
    ctaTextColor?: string;
    /** In percent of the card. */
    ctaWidth?: string | number;
  };
}

/** A piece of news: a title, a picture, an offer, some text and a button. */
export function NewsLetterCard({ aemData, navigation, params }: FeatureBlocks['NewsLetterCard']) {
  const content: NewsContent = aemData;
  const { title, titleColor, headingTag } = content.titleFields ?? {};
  const { image, imageLink, appNavigationLink: imageType } = content.imageFields ?? {};
  const { heading, headingColor, headingTag: tagOfHeading } = content.headingFields ?? {};
  const { subHeading, subHeadingColor, headingTag: tagOfSubHeading } = content.subHeadingFields ?? {};
  const { descriptiveText, backgroundColor: textGround } = content.descriptiveTextFields ?? {};
  const { ctaText, ctaLink, appNavigationLink: ctaType, ...cta } = content.ctaFields ?? {};
  const isTextAlone = !(title || image || heading || subHeading || ctaText);

  const follow = (action: string, appNavigationLink?: string, link?: string) => {
    if (appNavigationLink) {
      const isNotification = appNavigationLink === REWARDS_PAGE && Boolean(params.isNotification);
      followLink(link, { navigation, appNavigationLink, isNotification, isStandaloneEntry: true });
    }
    LogsManager.getInstance().logNewsLetterClick(action, appNavigationLink, link);
  };

  return (
    <View style={[styles.card, content.backgroundColor && { backgroundColor: content.backgroundColor }]}>
      <Words html={title} tag={headingTag} place="title" color={titleColor} />
      {image && (
        <Picture
          path={image}
          name={imageType ? removeHtmlTags(title) : undefined}
          onPress={() => follow(NewsLetterAction.Image, imageType, imageLink)}
        />
      )}
      <Promotion {...content.promotion} />
      <Words html={heading} tag={tagOfHeading} place="heading" color={headingColor} />
      <Words html={subHeading} tag={tagOfSubHeading} place="subHeading" color={subHeadingColor} />
      {descriptiveText && (
        <View style={[styles.textBox, !isTextAlone && styles.underOthers, { backgroundColor: textGround }]}>
          <Words html={descriptiveText} place="text" />
        </View>
      )}
      {ctaText && (
        <Button
          capitalize
          onPress={() => follow(NewsLetterAction.Button, ctaType, ctaLink)}
          style={[
            styles.button,
            { width: `${Number.parseFloat(String(cta.ctaWidth)) || 90}%` },
            !descriptiveText && styles.underPicture,
          ]}
          reskinViewStyle={cta.ctaBackgroundColor && { backgroundColor: cta.ctaBackgroundColor }}
          reskinTextStyle={cta.ctaTextColor && { color: cta.ctaTextColor }}
        >
          {ctaText}
        </Button>
      )}
    </View>
  );
}

interface WordsProps {
  html?: string;
  /** Makes a heading of it, such as "h2". */
  tag?: string;
  place: 'title' | 'heading' | 'subHeading' | 'promotionText' | 'text';
  /** Chosen by the editors; it holds in the refreshed look as well. */
  color?: string;
}

function Words({ html, tag, place, color }: WordsProps) {
  const reskin = useReskinStyle();
  if (!html) return null;
  const titleLook = reskin(ReskinTypes.font, looks.title);
  const isTitle = place === 'title' || place === 'heading';
  return (
    <AppHtmlRenderer
      isFlush
      isReskinDisabled
      source={{ html: addHeaderTagWithText(html, tag) }}
      baseStyle={{
        ...styles[place],
        ...(isTitle ? titleLook : reskin(ReskinTypes.font, looks.text)),
        ...(color && { color }),
      }}
      tagsStyles={newsTags(titleLook.fontFamily)}
      renderersProps={linksOutside}
    />
  );
}

/** @param name Of where the picture leads; none where it is mere decoration. */
function Picture({ path, name, onPress }: { path: string; name?: string; onPress(): void }) {
  const { t } = useTranslation();
  const uri = toContentUrl(path) ?? undefined;
  const aspectRatio = useImageAspectRatio(uri);
  const isLink = name !== undefined;
  return (
    <Touchable
      accessible={isLink}
      aria-label={isLink ? name || t('moreInformation') : undefined}
      onPress={onPress}
    >
      <Image source={{ uri }} alt="" style={[styles.picture, { aspectRatio }]} />
    </Touchable>
  );
}

function Promotion({ title, description, ...colors }: NonNullable<NewsContent['promotion']>) {
  const reskin = useReskinStyle();
  if (!title && !description) return null;
  return (
    <View style={[styles.promotion, colors]}>
      {title && (
        <Text numberOfLines={1} style={[styles.promotionTitle, reskin(ReskinTypes.font, looks.title)]}>
          {title}
        </Text>
      )}
      <Words html={description} place="promotionText" />
    </View>
  );
}
