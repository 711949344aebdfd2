import { NL } from '@/common/constants/countries';
import { PlanIds, PlanType } from '@/common/enums/plans';
import { createBulletinList } from '@/common/html/build';
import { regularPriceOf } from '@/state/cart/cartLines';
import type { CartPlan } from '@/state/cart/cartPlans';
import { isFreeSim } from '@/state/cart/cartPlans';
import { setRenewal } from '../basket/renewal';
import { addNlTopupToCart, addStartingCredit, addTopupToCart } from '../basket/topUps';
import { ExpandablePlanCheckout } from '../lines/ExpandablePlanCheckout';
import { NlPlan } from '../lines/NlPlan';
import { SelectedCredit } from '../lines/SelectedCredit';
import { TopupSelectionCard } from '../lines/TopupSelectionCard';
import type { AmountEntry } from '../lines/topUpChoices';
import type { Order } from '../order/order';
import { takesStartingCredit } from '../order/summary';
import { itemOf, priceOf } from '../order/totals';
import { navigateToIncompleteScreen } from '../paying/openPayment';
import { payOnce } from '../paying/payOnce';
import type { CheckoutView } from '../useCheckout';

interface CheckoutLineProps extends CheckoutView {
  line: CartPlan;
  index: number;
  amountList: AmountEntry[];
}

const { ADD_ON, FREE_SIM, BOLT_ON, SIM_ONLY, OFFER_PLAN, POST_PAID, PRE_PAID } = PlanType;
const planTypes: unknown[] = [ADD_ON, FREE_SIM, BOLT_ON, SIM_ONLY, OFFER_PLAN, POST_PAID, PRE_PAID];

const askToRemove =
  ({ checkout, line }: CheckoutLineProps) =>
  () =>
    checkout.tell({ type: 'removalAsked', line });

/** One line of the cart, in the card that fits it. */
export function CheckoutLine(props: CheckoutLineProps) {
  const { line, amountList, order, checkout } = props;
  const dutchKind = order.country === NL ? line.displayType : undefined;
  const remove = askToRemove(props);
  const topUp = {
    amountList,
    bannerText: line.appPromotionMessage,
    defaultSelectedAmount: Number(line.amount),
    defaultSelectedCapAmount: Number(line.topUpCap || line.amount),
  };

  if (dutchKind === PlanType.NL_FreeSim_TopUp) {
    return (
      <NlPlan
        defaultSelectedAmount={topUp.defaultSelectedAmount}
        onSelectedItem={(choice) => addNlTopupToCart(checkout, { ...choice, name: choice.planName }, line)}
        onTopUpRemoved={remove}
      />
    );
  }
  if (dutchKind === PlanType.NL_TopUp_tuvoraone) {
    return (
      <SelectedCredit
        {...topUp}
        userType={order.isPrepaid}
        isAmountListTopupNl={false}
        autoTopupSetDefault={line.recurring}
        onSelectedAutoTopupChange={({ selected }) =>
          selected && addNlTopupToCart(checkout, { ...selected, amount: selected.value }, line)
        }
        onRemovePress={remove}
      />
    );
  }
  if (dutchKind === PlanType.NL_BUNDLE) return <DutchBundleLine {...props} />;
  if (order.country !== NL && line.offerType === PlanType.TOP_UP) {
    return (
      <SelectedCredit
        {...topUp}
        autoTopup={order.isLoggedIn && order.isPrepaid}
        autoTopupSetDefault={line.recurring}
        onSelectedAutoTopupChange={(choice) => addTopupToCart(checkout, choice, line)}
        onRemovePress={remove}
      />
    );
  }
  if (line.id === PlanIds.FREESIMTOPUP_PLANID && takesStartingCredit(order)) {
    return (
      <TopupSelectionCard
        {...topUp}
        defaultAutoTopUpFlag={line.recurring}
        onSelectedItem={(choice) => addStartingCredit(checkout, choice, line)}
        onTopUpRemoved={remove}
      />
    );
  }
  // What no card is made for shows by name and price: nobody may pay for what they don't see.
  return <PlanLine {...props} />;
}

function planCardOf(props: CheckoutLineProps) {
  const { line, index, order, checkout } = props;
  const isForNumber = !line.phone || line.phone === order.user.phone;
  return {
    index,
    planDetail: line,
    runningPlans: isForNumber ? order.dashboard?.plans : undefined,
    planType: line.offerType,
    cartItems: order.items,
    isGuestUser: Boolean(order.guestLogin),
    onRemove: askToRemove(props),
    onProvideRequiredMissingInfo: () => void payOnce(checkout, navigateToIncompleteScreen),
  };
}

function descriptionOf(line: CartPlan, { dashboard }: Order) {
  if (line.offerType === FREE_SIM) return '';
  const wasBought = dashboard?.purchaseHistory?.bundles?.some(({ productId }) => productId === line.id);
  return wasBought ? createBulletinList(line.planInfo?.listPlanItem) : line.additionalOffers;
}

/** The basket's own price, which a voucher may have cut. Dutch cards show the regular one alone. */
function pricesOf(line: CartPlan, { items, country }: Order) {
  const item = itemOf(line, items);
  if (!item) return { amount: line.cost };
  const [amount, regular] = [priceOf(item), regularPriceOf(item)];
  const isCut = country !== NL && !line.hideAppStrikeoutPrice && amount < regular;
  return { amount, appPromotionAmount: isCut ? regular : undefined };
}

function PlanLine(props: CheckoutLineProps) {
  const { line, order, checkout } = props;
  const item = itemOf(line, order.items);
  return (
    <ExpandablePlanCheckout
      {...planCardOf(props)}
      isPlan
      title={line.planName}
      description={descriptionOf(line, order)}
      {...pricesOf(line, order)}
      bannerText={order.isFreeBoltonOrder ? undefined : line.appPromotionMessage}
      showPromotionName={order.texts.showPromotionName}
      isFreeSim={isFreeSim(line)}
      isFreeSimAvailableWithPlan={order.isFreeSimAvailableWithPlan}
      isRenewableBoltonEnabled={order.isRenewableBoltonEnabled}
      autoRenewSwitchCallback={(recurring) => item && setRenewal(checkout, item, recurring)}
    />
  );
}

function DutchBundleLine(props: CheckoutLineProps) {
  const { offerType, planName, additionalOffers, cost, appPromotionMessage } = props.line;
  return (
    <ExpandablePlanCheckout
      {...planCardOf(props)}
      isPlan={planTypes.includes(offerType) || offerType?.toLowerCase() === PlanType.BUNDLE}
      title={planName}
      description={offerType === FREE_SIM ? '' : additionalOffers}
      amount={cost}
      bannerText={appPromotionMessage}
      isFreeSim={offerType === FREE_SIM}
    />
  );
}
