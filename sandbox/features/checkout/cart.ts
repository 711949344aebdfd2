import { addToCart, cartOf, placeOrder, toCart, vouchers } from '@sandbox/core/carts';
import { type Call, type Feature, GatewayError } from '@sandbox/core/feature';
import { ownLine } from '@sandbox/core/lines';
import { selectNumber } from '@sandbox/core/selectedNumber';
import type { AddProductInput, Cart, EvaluateVoucherCouponInput } from '@/gateway/graphql/documents/cart';
import type { AddSimSwapProductInput } from '@/gateway/graphql/documents/simReplacement';

const cartOfCall = ({ world, customer, country }: Call) => cartOf(world, customer, country);

/** The cart, its vouchers, and the orders that cost nothing. */
export const cart: Feature = {
  schema: /* GraphQL */ `
    extend type Query {
      getCart(msisdn: String!, channel: String!, country: String!): Cart!
      getSims: JSON!
    }
    extend type Mutation {
      addProduct(input: AddProductInput!): Cart!
      addSimSwapProduct(input: AddSimSwapProductInput!): Cart!
      removeProduct(item_id: String!): Cart!
      evaluateVoucherCoupon(params: EvaluateVoucherCouponInput): Cart!
      removeVoucher(cart_id: String!, msisdn: String!, country: String!, channel: String!): Cart!
      setProductAsRecurring(item_id: String!, msisdn: String!, recurring: Boolean!, topUpCap: Int!): Cart!
      checkoutCart: PlacedOrder
    }
    input AddProductInput {
      msisdn: String
      product: CartProductInput!
      channel: String
      country: String
      recurring: Boolean
      topUpCap: Int
    }
    input AddSimSwapProductInput {
      msisdn: String!
      product: CartProductInput!
    }
    input CartProductInput {
      sku: String!
      name: String!
      flow: String
      simSwapReason: String
    }
    input EvaluateVoucherCouponInput {
      channel: String!
      country: String!
      couponCode: String!
      service: String!
    }
    type PlacedOrder {
      order_number: String!
    }
    type Cart {
      id: String!
      promotionId: String
      cartPrice: Float
      cartDiscount: Float
      couponCode: String
      allowNewAttachment: Boolean
      allowNewSim: Boolean
      promotions: [CartPromotion!]
      items: [CartItem!]!
    }
    type CartPromotion {
      rewardType: String!
      oneTimeOfferRewards: [OneTimeReward!]
    }
    type OneTimeReward {
      offerId: String!
      name: String!
      rewardsList: [RewardValue!]!
    }
    type RewardValue {
      type: String!
      value: Float!
      unit: String!
    }
    type CartItem {
      id: String!
      quantity: Int!
      recurring: Boolean
      topUpCap: Int
      rewardType: String
      promotionId: String
      promotionName: String
      promotionDescription: String
      promotionStartCycleValue: Int
      promotionRemainingCyclesValue: Int
      boltonSetting: BoltonSetting
      product: CartProduct!
    }
    type CartProduct {
      sku: String!
      name: String!
      flow: String
      type: String
      billingType: BillingType
      validity: Int
      isSimOnlyPlan: Boolean
      isNotEligibleProduct: Boolean
      price: CartPrice!
      discount: Float
      priceAfterDiscount: Float
      percentageDiscount: Float
      discountType: Int
      promoDuration: Int
      ppActivationFeeDiscount: Float
      bundleSetting: BundleSetting
    }
    type CartPrice {
      regularPrice: RegularPrice!
    }
    type RegularPrice {
      amount: Money!
    }
    type Money {
      currency: String!
      value: Float!
    }
    type BundleSetting {
      isAllowedForNewCustomers: Boolean
      isAllowedForExistingCustomers: Boolean
      contractDuration: Int
    }
  `,
  resolvers: {
    getCart({ msisdn }: { msisdn: string }, call): Cart {
      selectNumber(call.world, call.customer, msisdn);
      return toCart(cartOfCall(call));
    },
    getSims: () => ['SIM', 'ESIM'],

    addProduct({ input }: { input: AddProductInput }, call): Cart {
      const own = cartOfCall(call);
      addToCart(call.world, own, input);
      return toCart(own);
    },
    addSimSwapProduct({ input }: { input: AddSimSwapProductInput }, call): Cart {
      ownLine(call, input.msisdn);
      const own = cartOfCall(call);
      // A replacement is ordered on its own.
      own.lines = [];
      addToCart(call.world, own, input);
      return toCart(own);
    },
    removeProduct({ item_id }: { item_id: string }, call): Cart {
      const own = cartOfCall(call);
      own.lines = own.lines.filter(({ id }) => id !== item_id);
      if (!own.lines.length) own.voucher = undefined;
      return toCart(own);
    },
    evaluateVoucherCoupon({ params }: { params?: EvaluateVoucherCouponInput }, call) {
      const own = cartOfCall(call);
      const voucher = vouchers.find(({ code }) => code === params?.couponCode.trim().toUpperCase());
      if (!voucher) throw new GatewayError('This voucher code is not valid.', { code: 'INVALID_COUPON' });
      own.voucher = voucher;
      return { ...toCart(own), promotionId: voucher.promotionId };
    },
    removeVoucher(_, call): Cart {
      const own = cartOfCall(call);
      own.voucher = undefined;
      return toCart(own);
    },
    setProductAsRecurring(args: { item_id: string; recurring: boolean; topUpCap: number }, call): Cart {
      const own = cartOfCall(call);
      const line = own.lines.find(({ id }) => id === args.item_id);
      if (!line) throw new GatewayError('This product is not in the cart.', { code: 'ITEM_NOT_FOUND' });
      Object.assign(line, { recurring: args.recurring, topUpCap: args.topUpCap || null });
      return toCart(own);
    },
    checkoutCart(_, call) {
      const own = cartOfCall(call);
      if (toCart(own).cartPrice)
        throw new GatewayError('This order has to be paid.', { code: 'PAYMENT_REQUIRED' });
      const order = placeOrder(call.world, call.customer, own, 'free');
      return { order_number: order.orderId };
    },
  },
};
