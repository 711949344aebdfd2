import { useState } from 'react';
import { type ColorValue, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { PlanType } from '@/common/enums/plans';
import { testIDForText } from '@/common/screen/testIds';
import { TextBlocks } from '@/components/html/TextBlocks';
import type { PlanCountry } from '@/components/popups/CountriesDisplayPopup';
import { TEST_IDS } from '@/components/testIds';
import type { AllowanceLine, ProductTag } from '@/content/offerRecord';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { AllowanceRows } from './AllowanceRows';
import { OfferValues } from './OfferValues';
import { offerLooks, offerStyles as styles } from './offerStyles';
import { PlanCardButtons, type PlanCardButtonsProps } from './PlanCardButtons';
import { ExpandedDetails, PlanCardBand, ProductInformation } from './PlanCardExtras';
import { ProductTags } from './ProductTags';
import { PromotionStrip } from './PromotionStrip';

export interface BuyPlanCardVerticalProps extends PlanCardButtonsProps {
  /** One of `PlanType`: "data" has name and price in one line, "offer_plan" and "addOn" leave texts out. */
  cardType?: string;
  productTags?: ProductTag[] | null;
  /** Strip at the top of the card. */
  bannerText?: string | null;
  bannerBgColor?: ColorValue | null;
  /** Band over the card. */
  newBannerText?: string | null;
  newBannerMainViewStyle?: StyleProp<ViewStyle>;
  newBannerTextStyle?: StyleProp<TextStyle>;
  headerText?: string;
  expiredLabel?: string;
  /** What it holds: its data, or its minutes. */
  data?: string;
  hideAllowanceData?: boolean;
  /** What it held without the promotion, struck through. */
  appPromotionData?: string;
  /** Formatted, like every price here. */
  amount?: string;
  /** The regular price, struck through. */
  promotionPrice?: string;
  isGreyStyleForPromotionAmount?: boolean;
  days?: string;
  hideValidity?: boolean;
  description?: string;
  additionalOffersWithToolTipInfo?: AllowanceLine[] | null;
  additionalOffersNoOfLines?: number;
  /** Shown where there are no lines with tooltips. */
  planDetailsList?: string[] | null;
  isListPlanItemRichText?: boolean;
  /** A link in the list that shows the countries of the offer. */
  onPressHtmlLink?(): void;
  /** The label of the link to the product information, and the document's path. */
  productInfo?: string;
  prodInfoFile?: string;
  /* Below the card while it is the expanded one. */
  expandedTitle?: string;
  expandedList?: string[] | null;
  expandedFlagList?: readonly (PlanCountry | string)[] | null;
  /** Sets promotions off in the dark colour of the brand. */
  isSecondaryVariant?: boolean;
  /** The band lies half over the card's edge. */
  isShopSecondaryVariant?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  headerTextStyle?: StyleProp<TextStyle>;
  amountTextStyle?: StyleProp<TextStyle>;
  dataTextStyle?: StyleProp<TextStyle>;
  daysTextStyle?: StyleProp<TextStyle>;
  listItemTextStyle?: StyleProp<TextStyle>;
}

interface PartProps extends BuyPlanCardVerticalProps {
  /** Tells the cards of a list apart in tests. */
  suffix: string;
}

/** One offer on a card: what it holds, what it costs, and how to buy it. What a press does is up to its caller. */
export function BuyPlanCardVertical(props: BuyPlanCardVerticalProps) {
  const { planId = '', testID = '', bannerText, newBannerText, expiredLabel } = props;
  const { expandedPlanId, isSecondaryVariant, isShopSecondaryVariant, productInfo, prodInfoFile } = props;
  const reskin = useReskinStyle();
  const [bandHeight, setBandHeight] = useState(0);
  const suffix = testID + planId;
  const isSetOff = isSecondaryVariant && expiredLabel && bannerText;
  const underBand = newBannerText && isShopSecondaryVariant ? bandHeight / 2 : 0;

  return (
    <>
      {newBannerText ? (
        <PlanCardBand
          text={newBannerText}
          isStrong={isSecondaryVariant}
          isOverEdge={isShopSecondaryVariant}
          onHeight={setBandHeight}
          style={[props.newBannerMainViewStyle, underBand > 0 && { marginBottom: -underBand }]}
          textStyle={props.newBannerTextStyle}
        />
      ) : null}
      <View
        style={[
          styles.card,
          reskin(ReskinTypes.bg, offerLooks.card),
          reskin(ReskinTypes.border, offerLooks.frame),
          isSetOff && styles.strongFrame,
          props.style,
        ]}
      >
        <PromotionStrip text={bannerText} color={props.bannerBgColor} isStrong={isSecondaryVariant} />
        <View style={[styles.body, underBand > 0 && { paddingTop: underBand + 16 }]}>
          <ProductTags productTags={props.productTags} />
          <Title {...props} suffix={suffix} />
          <Values {...props} suffix={suffix} />
          <Contents {...props} suffix={suffix} />
          {productInfo && prodInfoFile ? (
            <ProductInformation label={productInfo} path={prodInfoFile} suffix={suffix} />
          ) : null}
          <PlanCardButtons {...props} suffix={suffix} />
        </View>
        {expandedPlanId && expandedPlanId === planId ? (
          <ExpandedDetails
            title={props.expandedTitle}
            list={props.expandedList}
            countries={props.expandedFlagList}
          />
        ) : null}
      </View>
    </>
  );
}

function Title({
  planId = '',
  cardType,
  headerText,
  headerTextStyle,
  expiredLabel,
  amount,
  suffix,
}: PartProps) {
  const reskin = useReskinStyle();
  const isDataCard = cardType === PlanType.DATA;
  const name = cardType === PlanType.OFFER_PLAN ? undefined : headerText;
  const price = isDataCard ? amount : undefined;
  const look = [styles.title, reskin(ReskinTypes.font, offerLooks.title), headerTextStyle];
  if (!name && !expiredLabel && !price) return null;
  return (
    <View style={styles.titleRow}>
      <Text
        role="heading"
        {...testIDForText(
          (isDataCard ? TEST_IDS.BUYPLANCARDV_LABEL_PLANDATA : TEST_IDS.BUYPLANCARDV_LABEL_PLANHEADER) +
            suffix,
        )}
        style={look}
      >
        {isDataCard ? name?.toUpperCase() : name}
      </Text>
      {expiredLabel ? (
        <View
          testID={TEST_IDS.EXPIRED_PLAN_LABEL + planId}
          style={[styles.expired, reskin(ReskinTypes.bg, offerLooks.expired)]}
        >
          <Text
            testID={TEST_IDS.EXPIRED_PLAN_LABEL_TEXT + planId}
            style={[styles.expiredText, reskin(ReskinTypes.font, offerLooks.expiredText)]}
          >
            {expiredLabel}
          </Text>
        </View>
      ) : null}
      {price ? (
        <Text
          {...testIDForText(TEST_IDS.BUYPLANCARDV_LABEL_PLANAMOUNT + suffix)}
          style={[look, styles.beside]}
        >
          {price}
        </Text>
      ) : null}
    </View>
  );
}

function Values({ suffix, ...props }: PartProps) {
  const reskin = useReskinStyle();
  const { data, hideAllowanceData, appPromotionData, days, hideValidity } = props;
  const hasPrice = props.cardType !== PlanType.DATA;
  return (
    <OfferValues
      data={hideAllowanceData ? undefined : data}
      oldData={appPromotionData}
      amount={hasPrice ? props.amount : undefined}
      oldPrice={hasPrice ? props.promotionPrice : undefined}
      isOldPriceLoud={!props.isGreyStyleForPromotionAmount}
      days={hasPrice && !hideValidity ? days : undefined}
      isPacked={hideAllowanceData}
      dataStyle={props.dataTextStyle}
      amountStyle={[
        props.isShopSecondaryVariant && [
          styles.plainAmount,
          reskin(ReskinTypes.font, { text: offerLooks.amount.text }),
        ],
        props.amountTextStyle,
      ]}
      daysStyle={props.daysTextStyle}
      ids={{
        data: TEST_IDS.BUYPLANCARDV_LABEL_DATATEXT + suffix,
        oldData: TEST_IDS.BUYPLANCARDV_LABEL_PROMOTIONTEXT + suffix,
        oldPrice: TEST_IDS.BUYPLANCARDV_LABEL_PROMOTIONTEXT + suffix,
        amount: TEST_IDS.BUYPLANCARDV_LABEL_AMOUNT + suffix,
        days: TEST_IDS.BUYPLANCARDV_LABEL_ADDONS + suffix,
      }}
    />
  );
}

const withoutDescription: (string | undefined)[] = [PlanType.ADD_ON, PlanType.OFFER_PLAN];

/** What the offer is, and what it includes. */
function Contents({ suffix, ...props }: PartProps) {
  const { cardType, description, planDetailsList, additionalOffersWithToolTipInfo: allowances } = props;
  const reskin = useReskinStyle();
  return (
    <>
      {description && !withoutDescription.includes(cardType) ? (
        <Text
          {...testIDForText(TEST_IDS.BUYPLANCARDV_LABEL_DESC + suffix)}
          style={[styles.text, reskin(ReskinTypes.font, offerLooks.text)]}
        >
          {description}
        </Text>
      ) : null}
      {allowances?.length ? (
        <AllowanceRows
          allowances={allowances}
          numberOfLines={props.additionalOffersNoOfLines}
          testID={props.testID}
        />
      ) : planDetailsList?.length ? (
        <TextBlocks
          list={planDetailsList}
          color={Theme.primaryColors.darkChambray}
          isListPlanItemRichText={props.isListPlanItemRichText}
          onPressHtmlLink={props.onPressHtmlLink}
          sectionStyle={styles.list}
          listStyle={styles.listRows}
          listTitleTextStyle={props.listItemTextStyle}
        />
      ) : null}
    </>
  );
}
