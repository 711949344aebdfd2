import { type ColorValue, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { LogType } from '@/analytics/logTypes';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { testIDForText } from '@/common/screen/testIds';
import { Button } from '@/components/buttons/Button';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { TextBlocks } from '@/components/html/TextBlocks';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { type Allowance, AllowanceRows } from './AllowanceRows';
import { OfferValues } from './OfferValues';
import { offerLooks, offerStyles as styles } from './offerStyles';
import { type ProductTag, ProductTags } from './ProductTags';
import { PromotionStrip } from './PromotionStrip';

export interface BuyPlanCardVerticalProps {
  planId?: string;
  productTags?: ProductTag[] | null;
  /** Strip at the top of the card. */
  bannerText?: string | null;
  bannerBgColor?: ColorValue | null;
  headerText?: string;
  expiredLabel?: string;
  /** What it holds: its data, or its minutes. */
  data?: string;
  /** Formatted, like every price here. */
  amount?: string;
  /** The regular price, struck through. */
  promotionPrice?: string;
  days?: string;
  description?: string;
  additionalOffersWithToolTipInfo?: Allowance[] | null;
  /** Shown where there are no lines with tooltips. */
  planDetailsList?: string[] | null;
  isListPlanItemRichText?: boolean;
  buttonLabel?: string;
  showLabel?: string;
  /** Sets promotions off in the dark colour of the brand. */
  isSecondaryVariant?: boolean;
  /** Bought again shortly after it ran out; analytics tells it apart. */
  isGracePeriodPlan?: boolean;
  /** The card whose details are open. */
  expandedPlanId?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  expandButtonTextStyle?: StyleProp<TextStyle>;
  buyButtonStyle?: StyleProp<ViewStyle>;
  amountTextStyle?: StyleProp<TextStyle>;
  dataTextStyle?: StyleProp<TextStyle>;
  onPressBuyPlan?(planId?: string): void;
  onShowDetailsPress?(planId?: string): void;
  onHideDetailsPress?(): void;
  /** A link in the list that shows the countries of the offer. */
  onPressHtmlLink?(): void;
}

/** One offer on a card: what it holds, what it costs, and how to buy it. What a press does is up to its caller. */
export function BuyPlanCardVertical(props: BuyPlanCardVerticalProps) {
  const { planId = '', testID = '', bannerText, expiredLabel, isSecondaryVariant } = props;
  const { additionalOffersWithToolTipInfo: allowances, planDetailsList } = props;
  const reskin = useReskinStyle();
  const suffix = testID + planId;
  const isSetOff = isSecondaryVariant && expiredLabel && bannerText;

  return (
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
      <View style={styles.body}>
        <ProductTags productTags={props.productTags} />
        {(props.headerText || expiredLabel) && (
          <View style={styles.titleRow}>
            <Text
              role="heading"
              {...testIDForText(TEST_IDS.BUYPLANCARDV_LABEL_PLANHEADER + suffix)}
              style={[styles.title, reskin(ReskinTypes.font, offerLooks.title)]}
            >
              {props.headerText}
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
          </View>
        )}
        <OfferValues
          data={props.data}
          amount={props.amount}
          oldPrice={props.promotionPrice}
          days={props.days}
          dataStyle={props.dataTextStyle}
          amountStyle={props.amountTextStyle}
          ids={{
            data: TEST_IDS.BUYPLANCARDV_LABEL_DATATEXT + suffix,
            oldPrice: TEST_IDS.BUYPLANCARDV_LABEL_PROMOTIONTEXT + suffix,
            amount: TEST_IDS.BUYPLANCARDV_LABEL_AMOUNT + suffix,
            days: TEST_IDS.BUYPLANCARDV_LABEL_ADDONS + suffix,
          }}
        />
        {props.description ? (
          <Text
            {...testIDForText(TEST_IDS.BUYPLANCARDV_LABEL_DESC + suffix)}
            style={[styles.text, reskin(ReskinTypes.font, offerLooks.text)]}
          >
            {props.description}
          </Text>
        ) : null}
        {allowances?.length ? (
          <AllowanceRows allowances={allowances} testID={testID} />
        ) : planDetailsList?.length ? (
          <TextBlocks
            list={planDetailsList}
            color={Theme.primaryColors.darkChambray}
            isListPlanItemRichText={props.isListPlanItemRichText}
            onPressHtmlLink={props.onPressHtmlLink}
            sectionStyle={styles.list}
            listStyle={styles.listRows}
          />
        ) : null}
        <Buttons {...props} suffix={suffix} />
      </View>
    </View>
  );
}

interface PartProps extends BuyPlanCardVerticalProps {
  /** Tells the cards of a list apart in tests. */
  suffix: string;
}

function Buttons({ planId, expandedPlanId, showLabel, buttonLabel, suffix, ...props }: PartProps) {
  const reskin = useReskinStyle();
  const isExpanded = Boolean(expandedPlanId) && expandedPlanId === planId;
  return (
    <>
      <View style={[styles.line, reskin(ReskinTypes.bg, offerLooks.line)]} />
      <View style={styles.buttons}>
        <TextIconButton
          capitalizeText
          accessibilityID={TEST_IDS.BUYPLANV_TEXTBUTTON_DETAILS + suffix}
          clickEvent={CLICK_EVENTS.PLANDETAILS_POPUP}
          onPress={() => (isExpanded ? props.onHideDetailsPress?.() : props.onShowDetailsPress?.(planId))}
          style={styles.details}
          textStyle={[
            styles.detailsText,
            reskin(ReskinTypes.font, offerLooks.link),
            reskin(ReskinTypes.general, { textDecorationLine: 'underline' }),
            props.expandButtonTextStyle,
          ]}
        >
          {showLabel}
        </TextIconButton>
        <Button
          capitalize
          accessibilityID={TEST_IDS.BUYPLAN_BUTTON_BUYNOW + suffix}
          clickEvent={props.isGracePeriodPlan ? LogType.GRACE_PERIOD_REPURCHASE : ScreenMap.OrderDetailScreen}
          onPress={() => props.onPressBuyPlan?.(planId)}
          style={[styles.buy, props.buyButtonStyle]}
        >
          {buttonLabel}
        </Button>
      </View>
    </>
  );
}
