/*
 * Lays out one offer inside PopupFrame: its data and price first, then a description or a list of
 * what it includes, the countries and a button to buy it. OfferPopupCard takes one flat set of
 * props, derives from planData whether the offer is an add-on and whether its benefits are listed,
 * and hands the props on to smaller components. cardType picks the sections, while the lists, the
 * countries and the button vanish when their content is missing. The selector on the store serves
 * the buy button alone, and a press on that button goes back to the caller through onPressBuyPlan.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { DK, GB } from '@/common/constants/countries';
import { VariantTypes } from '@/common/enums/content';
import { PlanType } from '@/common/enums/plans';
import { isStringNotEmpty } from '@/common/format/values';
import { testIDForText } from '@/common/screen/testIds';
import { dashboardSnapshot, isNumberAwaited } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { Button } from '@/components/buttons/Button';
import { linksOutside } from '@/components/cards/linksOutside';
import { AccordianComponent } from '@/components/expandable/AccordianComponent';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { TextBlocks } from '@/components/html/TextBlocks';
import type { PlanCountry } from '@/components/popups/CountriesDisplayPopup';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import type { OfferDetail } from '@/content/offerDetails';
import { ScreenMap } from '@/navigation/routes';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { AllowanceRows } from '../offers/AllowanceRows';
import { CountryFlagList } from '../offers/CountryFlagList';
import { OfferValues } from '../offers/OfferValues';
import { offerLooks, offerStyles as styles } from '../offers/offerStyles';
import { PopupFrame } from './PopupFrame';

export interface OfferPopupCardProps {
  planId?: string;
  /** The offer itself, whose kind decides what the card lists. */
  planData?: Dynamic;
  /** "offer_plan" shows its countries too, "default" its description. */
  cardType?: string;
  headerText?: string;
  /**
   * Becomes the old value beside the new one when a promotion's data takes its place.
   */
  data?: string;
  /** What a promotion makes of the data; shown with `isPromotionData`. */
  appPromotionData?: string;
  isPromotionData?: boolean;
  /** Formatted, like every price here. */
  amount?: string;
  /** The regular price, struck through. */
  promotionPrice?: string;
  /**
   * Dropped for add-ons, even when the caller gives it.
   */
  days?: string;
  description?: string;
  bannerText?: string | null;
  planDetailsTitle?: string;
  planDetailsList?: Dynamic[] | null;
  isListPlanItemRichText?: boolean;
  onPressHtmlLink?(): void;
  /**
   * Heads the countries. Where they are shown as text, an empty title hides them altogether.
   */
  flagListTitle?: string;
  flagList?: PlanCountry[] | null;
  /**
   * Without it there is no buy button, whatever onPressBuyPlan is.
   */
  buyButtonTitle?: string;
  /**
   * Gets planId just as it was passed in, so it may be undefined.
   */
  onPressBuyPlan?(planId?: string): void;
  onPressClose?(): void;
  /** "secondary" lists the benefits of an add-on. */
  variant?: string;
  style?: StyleProp<ViewStyle>;
}

/** What every pop-up about an offer shows of it. */
export const offerCardOf = ({ id = '', planName, planInfo }: OfferDetail): OfferPopupCardProps => ({
  planId: id,
  cardType: PlanType.OFFER_PLAN,
  headerText: planName,
  planDetailsTitle: planInfo?.title,
  planDetailsList: planInfo?.listPlanItem,
  flagListTitle: planInfo?.countryTitle,
  flagList: planInfo?.countryList,
});

/** Everything about one offer, and the button to buy it. */
export function OfferPopupCard(props: OfferPopupCardProps) {
  const { planId, planData, cardType, buyButtonTitle } = props;
  const reskin = useReskinStyle();
  // Can only be true when planData is set. hasBenefits builds on it, which is why
  // planData.planInfo can be read without a further check wherever hasBenefits holds.
  const isAddOn = planData?.offerType === PlanType.BOLT_ON;
  const hasBenefits = isAddOn && props.variant === VariantTypes.Secordary;
  // In three countries a plan can't be bought while the number holds it, or may hold it.
  const isHeld = useSelector(
    (state: RootState) =>
      Config.countryCode !== DK &&
      Config.countryCode !== GB &&
      (isNumberAwaited(state) || dashboardSnapshot(state)?.plans?.some(({ offerId }) => offerId === planId)),
  );

  // The days prop follows the spread of props so that it wins; placed before it, an add-on would
  // show its days again. Description and button use a ternary ending in null because an empty
  // string left by && would land outside a Text, which React Native rejects. While the snapshot
  // has no plans and no number is awaited, isHeld is falsy and the button shows.
  return (
    <PopupFrame
      title={props.headerText}
      bannerText={props.bannerText}
      onPressClose={props.onPressClose}
      style={props.style}
    >
      <Values {...props} days={isAddOn ? undefined : props.days} isDark={hasBenefits} />
      {cardType === PlanType.DEFAULT && props.description ? (
        <Text
          {...testIDForText(TEST_IDS.POPUPCARD_LABEL_DESCRIPTION)}
          style={[styles.text, reskin(ReskinTypes.font, offerLooks.text)]}
        >
          {props.description}
        </Text>
      ) : null}
      <Details {...props} hasBenefits={hasBenefits} />
      {hasBenefits && <SmallPrint planInfo={planData.planInfo} />}
      {cardType === PlanType.OFFER_PLAN && <Countries title={props.flagListTitle} list={props.flagList} />}
      {buyButtonTitle && !isHeld ? (
        <Button
          capitalize
          accessibilityID={TEST_IDS.POPUPCARD_BUTTON_BUY}
          clickEvent={ScreenMap.OrderDetailScreen}
          onPress={() => props.onPressBuyPlan?.(planId)}
        >
          {buyButtonTitle}
        </Button>
      ) : null}
    </PopupFrame>
  );
}

/**
 * Test IDs for the cards of plans, which can also show an old data value and an old price.
 */
const valueIds = {
  data: TEST_IDS.POPUPCARD_LABEL_OFFERPLAN_DATA,
  oldData: TEST_IDS.POPUPCARD_LABEL_OFFERPLAN_DATA_PROMOTION,
  oldPrice: TEST_IDS.BUYPLANCARDV_LABEL_PROMOTIONTEXT,
  amount: TEST_IDS.POPUPCARD_LABEL_OFFERPLAN_AMOUNT,
  days: TEST_IDS.POPUPCARD_LABEL_OFFERPLAN_DAYS,
};

/**
 * The same keys for the remaining cards. The IDs of the old values are carried over by the spread,
 * though Values passes no old values along with this set.
 */
const plainIds = {
  ...valueIds,
  data: TEST_IDS.POPUPCARD_LABEL_DATA,
  amount: TEST_IDS.POPUPCARD_LABEL_AMOUNT,
  days: TEST_IDS.POPUPCARD_LABEL_DAYS,
};

/** Data and price. Only the cards of plans tell of promotions; the others have no price without data. */
function Values({
  cardType,
  data,
  amount,
  days,
  isDark,
  ...props
}: OfferPopupCardProps & { isDark: boolean }) {
  // Here promotionPrice and appPromotionData are ignored, and an amount without data draws
  // nothing.
  if (cardType !== PlanType.OFFER_PLAN && cardType !== PlanType.DEFAULT) {
    return data ? <OfferValues data={data} amount={amount} days={days} ids={plainIds} /> : null;
  }
  // With data "10 GB", appPromotionData "20 GB" and the flag set, the card shows "20 GB" and "10
  // GB" as the old value. Without the flag, or with an empty promotion text, it shows "10 GB" and
  // no old value.
  const promised = props.isPromotionData ? props.appPromotionData : undefined;
  // False when the card isn't dark, which a style list skips, so OfferValues keeps its own
  // colours.
  const ink = isDark && { color: Theme.primaryColors.darkChambray };
  return (
    <OfferValues
      data={promised || data}
      oldData={promised && data}
      amount={amount}
      oldPrice={props.promotionPrice}
      days={days}
      dataStyle={ink}
      amountStyle={ink}
      ids={valueIds}
    />
  );
}

function Line() {
  const reskin = useReskinStyle();
  return <View style={[styles.line, reskin(ReskinTypes.bg, offerLooks.line)]} />;
}

function ListTitle({ children, testID }: { children?: string; testID?: string }) {
  const reskin = useReskinStyle();
  // Returns only after the hook has run, since React needs the same hooks in each render even if
  // the title comes or goes.
  if (!children) return null;
  return (
    <Text
      role="heading"
      testID={testID}
      style={[styles.listTitle, reskin(ReskinTypes.font, offerLooks.title)]}
    >
      {children}
    </Text>
  );
}

/** What the offer includes; an add-on may have benefits with pictures of their own. */
function Details({
  planData,
  planDetailsTitle,
  planDetailsList,
  isListPlanItemRichText,
  onPressHtmlLink,
  hasBenefits,
}: OfferPopupCardProps & { hasBenefits: boolean }) {
  // Reading planData directly relies on hasBenefits being true only for an add-on that was given.
  // Missing appBenefits count as an empty list.
  const benefits: Dynamic[] = hasBenefits ? (planData.planInfo?.appBenefits ?? []) : [];
  // Benefits replace planDetailsList rather than join it: with 3 benefits and 5 list items only
  // the 3 benefits appear. With neither, the line and the title go too, so no heading stands over
  // nothing.
  if (!benefits.length && !planDetailsList?.length) return null;
  return (
    <>
      <Line />
      <ListTitle>{planDetailsTitle}</ListTitle>
      {benefits.length ? (
        <AllowanceRows
          allowances={benefits.map(({ icon, text }) => ({ allowance: text, allowanceIcon: icon }))}
        />
      ) : (
        <TextBlocks
          list={planDetailsList}
          color={Theme.primaryColors.darkChambray}
          isListPlanItemRichText={isListPlanItemRichText}
          onPressHtmlLink={onPressHtmlLink}
          sectionStyle={styles.list}
          listStyle={styles.listRows}
        />
      )}
    </>
  );
}

/** Terms that open with a tap. */
function SmallPrint({ planInfo }: { planInfo?: Dynamic }) {
  // Pairs of a label and its HTML, in the order in which they are shown.
  const sections = [
    [planInfo?.termsAndConditionsLabel, planInfo?.termsAndConditionsDescription],
    [planInfo?.optinPlanWithTopupLabel, planInfo?.optinPlanWithTopupDescription],
  ];
  // The label decides whether a section appears; one with a label but no HTML still gets its
  // header. The label is also the React key, so the two labels have to differ.
  return sections
    .filter(([label]) => isStringNotEmpty(label))
    .map(([label, html]) => (
      <View key={label}>
        <Line />
        <AccordianComponent
          noSeparator
          headerContainer={styles.section}
          renderHeader={() => <ListTitle testID={TEST_IDS.FAQ_TEXT_QUESTION}>{label}</ListTitle>}
        >
          <AppHtmlRenderer isFlush source={{ html }} baseStyle={styles.html} renderersProps={linksOutside} />
        </AccordianComponent>
      </View>
    ));
}

function Countries({ title, list }: { title?: string; list?: PlanCountry[] | null }) {
  const reskin = useReskinStyle();
  // Switches between names in one text and a row of flags.
  const asText = useConfigJs((config) => config.countriesTextView);
  // An empty list hides the section in both forms. A missing title does so only for the text,
  // where it is the header of the accordion; flags can stand without one.
  if (!list?.length || (asText && !isStringNotEmpty(title))) return null;
  // A country without a name maps to an empty array, which flatMap drops, so "Spain", no name and
  // "Italy" become "Spain, Italy" with no stray comma.
  if (asText) {
    return (
      <View>
        <Line />
        <AccordianComponent
          expended
          noSeparator
          headerContainer={styles.section}
          renderHeader={() => <ListTitle testID={TEST_IDS.POPUPCARD_LABEL_DESCRIPTION}>{title}</ListTitle>}
        >
          <Text style={[styles.text, reskin(ReskinTypes.font, offerLooks.text)]}>
            {list.flatMap(({ countryName }) => countryName || []).join(', ')}
          </Text>
        </AccordianComponent>
      </View>
    );
  }
  return (
    <>
      <Line />
      <ListTitle testID={TEST_IDS.POPUPCARD_LABEL_DESCRIPTION}>{title}</ListTitle>
      <CountryFlagList horizontalScroll flagList={list} />
    </>
  );
}
