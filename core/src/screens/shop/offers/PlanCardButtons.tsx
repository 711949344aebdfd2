import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { LogType } from '@/analytics/logTypes';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { Button } from '@/components/buttons/Button';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { offerLooks, offerStyles as styles } from './offerStyles';

export interface PlanCardButtonsProps {
  planId?: string;
  /** The card whose details are open. */
  expandedPlanId?: string;
  buttonLabel?: string;
  addToCartLabel?: string;
  showLabel?: string;
  /** One button over the whole width, without the details beside it. */
  isFullBuyButton?: boolean;
  hideBuyButton?: boolean;
  /** With `hideBuyButton`: the details get a button over the whole width. */
  showDetailsLabel?: string | boolean;
  hideSeparator?: boolean;
  /** Bought again shortly after it ran out; analytics tells it apart. */
  isGracePeriodPlan?: boolean;
  onPressBuyPlan?(planId?: string): void;
  /** Puts the offer into the cart in place of buying it. */
  onAddToCart?(planId?: string): void;
  onShowDetailsPress?(planId?: string): void;
  onHideDetailsPress?(): void;
  buyButtonStyle?: StyleProp<ViewStyle>;
  fullBuyButtonStyle?: StyleProp<ViewStyle>;
  expandButtonStyle?: StyleProp<ViewStyle>;
  expandButtonTextStyle?: StyleProp<TextStyle>;
}

/** What can be done with an offer. `suffix` tells the cards of a list apart in tests. */
export function PlanCardButtons(props: PlanCardButtonsProps & { suffix: string }) {
  const { hideBuyButton, showDetailsLabel, isFullBuyButton, hideSeparator, suffix } = props;
  const { planId, onAddToCart, onPressBuyPlan, onShowDetailsPress } = props;
  const reskin = useReskinStyle();
  if (hideBuyButton && !showDetailsLabel) return null;

  const wide = [styles.wide, props.fullBuyButtonStyle];
  const buying = {
    capitalize: true,
    accessibilityID: TEST_IDS.BUYPLAN_BUTTON_BUYNOW + suffix,
    clickEvent: props.isGracePeriodPlan ? LogType.GRACE_PERIOD_REPURCHASE : ScreenMap.OrderDetailScreen,
    onPress: () => onPressBuyPlan?.(planId),
  };
  return (
    <>
      {!hideSeparator && <View style={[styles.line, reskin(ReskinTypes.bg, offerLooks.line)]} />}
      {hideBuyButton ? (
        <Button
          {...buying}
          clickEvent={ScreenMap.OrderDetailScreen}
          onPress={() => onShowDetailsPress?.(planId)}
          style={wide}
        >
          {props.showLabel}
        </Button>
      ) : isFullBuyButton ? (
        <Button {...buying} style={wide}>
          {props.buttonLabel}
        </Button>
      ) : (
        <View style={styles.buttons}>
          <DetailsButton {...props} />
          {onAddToCart ? (
            <Button
              {...buying}
              accessibilityID={TEST_IDS.BUYPLAN_BUTTON_ADDTOCART + suffix}
              onPress={() => onAddToCart(planId)}
              style={[styles.buy, props.buyButtonStyle]}
            >
              {props.addToCartLabel}
            </Button>
          ) : (
            <Button {...buying} style={[styles.buy, props.buyButtonStyle]}>
              {props.buttonLabel}
            </Button>
          )}
        </View>
      )}
    </>
  );
}

function DetailsButton({
  planId,
  expandedPlanId,
  suffix,
  ...props
}: PlanCardButtonsProps & { suffix: string }) {
  const reskin = useReskinStyle();
  const isExpanded = Boolean(expandedPlanId) && expandedPlanId === planId;
  return (
    <TextIconButton
      capitalizeText
      accessibilityID={TEST_IDS.BUYPLANV_TEXTBUTTON_DETAILS + suffix}
      clickEvent={CLICK_EVENTS.PLANDETAILS_POPUP}
      onPress={() => (isExpanded ? props.onHideDetailsPress?.() : props.onShowDetailsPress?.(planId))}
      style={[styles.details, props.expandButtonStyle]}
      textStyle={[
        styles.detailsText,
        reskin(ReskinTypes.font, offerLooks.link),
        reskin(ReskinTypes.general, { textDecorationLine: 'underline' }),
        props.expandButtonTextStyle,
      ]}
    >
      {props.showLabel}
    </TextIconButton>
  );
}
