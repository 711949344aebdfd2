import { StyleSheet, View } from 'react-native';
import { scaleLarge } from '@/common/screen/scale';
import { HeroRibbonSVG } from '@/components/icons/things';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { cartOperation } from '@/components/purchase/cartOperation';
import { Body } from '@/components/text/Body';
import type { FeatureBlocks } from '@/content/blocks/featureBlocks';
import type { CartPlan } from '@/state/cart/cartPlans';
import { Theme } from '@/theme/palette';
import { useOfferGates } from '../offers/useOfferGates';
import { ReviewServiceLogo } from '../reviews/ReviewServiceLogo';
import { StarRow } from '../reviews/StarRow';
import { useReviews } from '../reviews/useReviews';
import { HeroCard, type HeroCardContent, HeroLine } from './HeroCard';
import { useDealStrip } from './useDealStrip';
import { VisibilitySensor } from './VisibilitySensor';

interface HeroProductContent extends HeroCardContent {
  promotionDeal?: { text?: string; textColor?: string; bgColor?: string };
  containerIconForMobile?: string;
  containerIconForMobileAltText?: string;
  enableTrustpilotHeader?: boolean;
  /** With a label, it stands in place of the review service's logo. */
  trustpilot?: { imagePath?: string; trustPilotLabel?: string };
}

type HeroProductBannerProps = Omit<FeatureBlocks['HeroProductBanner'], 'aemContent'> & {
  aemContent: HeroProductContent;
};

/** The one offer that a page puts forward, with its deal on a ribbon. */
export function HeroProductBanner({
  aemContent,
  plansObject,
  identifier,
  navigation,
  onBuyPress,
}: HeroProductBannerProps) {
  const { promotionDeal: deal, product, containerIconForMobile } = aemContent;
  const sensor = useDealStrip(deal?.text);
  const { score } = useReviews();
  const { buyWithUpsell, popups } = useOfferGates({ navigation, onBuy: onBuyPress });

  const buy = () => {
    if (!product) return;
    if (product.alternateOfferFragmentBean?.alternateProduct) buyWithUpsell(product);
    else void cartOperation(product as CartPlan, navigation, plansObject, identifier, undefined, false);
  };

  return (
    <View style={styles.block}>
      <View>
        <HeroCard content={aemContent} onBuy={buy} />
        {containerIconForMobile ? (
          <ImageSvgUri
            iconUri={containerIconForMobile}
            label={aemContent.containerIconForMobileAltText}
            mainViewStyle={styles.picturePlace}
            imageStyle={styles.picture}
            svgStyle={styles.picture}
          />
        ) : null}
        <VisibilitySensor {...sensor} style={styles.ribbon}>
          {deal?.text ? (
            <>
              <View style={StyleSheet.absoluteFill}>
                <HeroRibbonSVG {...ribbonSize} bgColor={deal.bgColor} />
              </View>
              <HeroLine bold size={15} color={deal.textColor} style={styles.deal}>
                {deal.text}
              </HeroLine>
            </>
          ) : null}
        </VisibilitySensor>
      </View>
      <View style={styles.strip}>
        {aemContent.enableTrustpilotHeader && <Rating score={score} mark={aemContent.trustpilot} />}
      </View>
      {popups}
    </View>
  );
}

function Rating({ score, mark }: { score?: number; mark: HeroProductContent['trustpilot'] }) {
  return (
    <>
      {score !== undefined && <StarRow rating={score} />}
      {mark?.trustPilotLabel ? (
        <>
          {mark.imagePath ? (
            <ImageSvgUri iconUri={mark.imagePath} imageStyle={styles.mark} svgStyle={styles.mark} />
          ) : null}
          <Body size="small" tone="strong" bold>
            {mark.trustPilotLabel}
          </Body>
        </>
      ) : (
        <ReviewServiceLogo />
      )}
    </>
  );
}

const ribbonSize = { width: scaleLarge(122), height: scaleLarge(38) };

const styles = StyleSheet.create({
  block: { alignSelf: 'center', width: scaleLarge(387), marginTop: scaleLarge(13), marginBottom: 12 },
  picturePlace: { position: 'absolute', left: scaleLarge(-15), bottom: 0, pointerEvents: 'none' },
  picture: { width: scaleLarge(147), height: scaleLarge(232) },
  ribbon: { ...ribbonSize, position: 'absolute', top: 0, left: 0, justifyContent: 'center' },
  deal: { marginLeft: scaleLarge(6), marginRight: scaleLarge(12), textAlign: 'center' },
  strip: {
    height: scaleLarge(40),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderBottomLeftRadius: scaleLarge(12),
    borderBottomRightRadius: scaleLarge(12),
    backgroundColor: Theme.monochromeColors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)',
  },
  mark: { width: scaleLarge(22), height: scaleLarge(22) },
});
