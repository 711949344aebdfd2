import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';
import type { BillingType } from './offers';
import { bundleSetting, price, typedPrice } from './productFields';

export interface CartProduct {
  sku: string;
  name: string;
  /** "SimPurchaseFree" for a free SIM. */
  flow?: string | null;
  type?: string | null;
  billingType?: BillingType | null;
  isSimOnlyPlan?: boolean | null;
  /** The regular price, in major units. */
  price: { regularPrice: { amount: { currency: string; value: number } } };
  /** What a promotion takes off, in major units. */
  discount: number | null | undefined;
  priceAfterDiscount: number | null | undefined;
  percentageDiscount?: number | null;
  /** 2 is a percentage. */
  discountType?: number | null;
  ppActivationFeeDiscount?: number | null;
  bundleSetting?: {
    isAllowedForNewCustomers: boolean | null;
    isAllowedForExistingCustomers: boolean | null;
    contractDuration: number | null;
  } | null;
}

/** A line of the cart, with all that the gateway's operations tell of it between them. */
export interface CartItem {
  id: string;
  product: CartProduct;
  quantity: number;
  recurring: boolean | null | undefined;
  topUpCap?: number | null;
  promotionId?: string | null;
  promotionName?: string | null;
  promotionDescription?: string | null;
  promotionStartCycleValue?: number | null;
  promotionRemainingCyclesValue?: number | null;
  boltonSetting?: { oneOffPurchaseAllowed: boolean; renewablePurchaseAllowed: boolean } | null;
}

/** A line as one operation answers it: with the fields that every one of them has, and those named. */
type Line<Own extends keyof CartItem = never, OfProduct extends keyof CartProduct = never> = Pick<
  CartItem,
  'id' | 'quantity' | Own
> & {
  product: Pick<CartProduct, 'sku' | 'name' | 'price' | 'ppActivationFeeDiscount' | OfProduct>;
};

type Renewal = 'recurring' | 'topUpCap';
type Promotion = 'promotionId' | 'promotionRemainingCyclesValue';
type Discount = 'discount' | 'priceAfterDiscount' | 'percentageDiscount' | 'discountType' | 'bundleSetting';

export interface Cart<Item = CartItem> {
  id: string;
  items: Item[];
  cartPrice?: number | null;
  cartDiscount?: number | null;
  couponCode?: string | null;
  allowNewAttachment?: boolean | null;
  allowNewSim?: boolean | null;
}

export type AddedLine = Line<Renewal | Promotion, Discount | 'flow'>;
type LineAfterRemoval = Line<Promotion, Discount>;
type LineWithVoucher = Line<Renewal | Promotion | 'promotionName', Discount>;
type LineWithoutVoucher = Line<
  Renewal | Promotion | 'promotionName' | 'promotionDescription' | 'promotionStartCycleValue',
  Discount
>;
type LineAfterRenewal = Line<Renewal>;

/** What `evaluateVoucherCoupon` answers. */
export type CartWithVoucher = Cart<LineWithVoucher> & { promotionId: string | null };

export interface AddProductInput {
  msisdn?: string;
  product: { sku: string; name: string; flow?: string };
  channel?: string;
  country?: string;
  recurring?: boolean;
  topUpCap?: number;
}

export interface EvaluateVoucherCouponInput {
  channel: string;
  country: string;
  couponCode: string;
  service: string;
}

export const ADD_TO_CART: TypedDocumentNode<
  { addProduct: Cart<AddedLine> },
  { productInput: AddProductInput }
> = gql`
  mutation ($productInput: AddProductInput!) {
    addProduct(input: $productInput) {
      id
      cartPrice
      cartDiscount
      couponCode
      allowNewAttachment
      allowNewSim
      items {
        id
        promotionId
        promotionRemainingCyclesValue
        product {
          ${bundleSetting}
          discount
          priceAfterDiscount
          percentageDiscount
          discountType
          ppActivationFeeDiscount
          name
          sku
          flow
          ${typedPrice}
          __typename
        }
        quantity
        recurring
        topUpCap
        __typename
      }
      __typename
    }
  }
`;

export const GET_CART: TypedDocumentNode<{ getCart: Cart }, { msisdn: string }> = gql`
  query getCart($msisdn: String!) {
    getCart(msisdn: $msisdn, channel: "App", country: "GB") {
      id
      cartDiscount
      cartPrice
      couponCode
      items {
        id
        promotionId
        promotionName
        promotionStartCycleValue
        promotionRemainingCyclesValue
        promotionDescription
        product {
          ${bundleSetting}
          isSimOnlyPlan
          type
          billingType
          ppActivationFeeDiscount
          discount
          priceAfterDiscount
          percentageDiscount
          discountType
          name
          sku
          flow
          ${price}
        }
        quantity
        recurring
        topUpCap
        boltonSetting {
          oneOffPurchaseAllowed
          renewablePurchaseAllowed
        }
      }
    }
  }
`;

export const REMOVE_PRODUCT: TypedDocumentNode<
  { removeProduct: Cart<LineAfterRemoval> },
  { itemId: string }
> = gql`
  mutation ($itemId: String!) {
    removeProduct(item_id: $itemId) {
      id
      items {
        id
        promotionId
        promotionRemainingCyclesValue
        product {
          ${bundleSetting}
          discount
          priceAfterDiscount
          percentageDiscount
          discountType
          ppActivationFeeDiscount
          name
          sku
          ${typedPrice}
          __typename
        }
        quantity
        __typename
      }
      __typename
    }
  }
`;

export const EVALUATE_VOUCHER_CODE: TypedDocumentNode<
  { evaluateVoucherCoupon: CartWithVoucher },
  { evaluateVoucherCouponInput?: EvaluateVoucherCouponInput }
> = gql`
  mutation ($evaluateVoucherCouponInput: EvaluateVoucherCouponInput) {
    evaluateVoucherCoupon(params: $evaluateVoucherCouponInput) {
      id
      promotionId
      items {
        id
        promotionId
        promotionRemainingCyclesValue
        promotionName
        product {
          ${bundleSetting}
          discount
          priceAfterDiscount
          percentageDiscount
          discountType
          ppActivationFeeDiscount
          name
          sku
          ${typedPrice}
          __typename
        }
        quantity
        recurring
        topUpCap
        __typename
      }
      __typename
    }
  }
`;

export const REMOVE_VOUCHER: TypedDocumentNode<
  { removeVoucher: Cart<LineWithoutVoucher> },
  { cart_id: string; msisdn: string }
> = gql`
    mutation removeVoucher($cart_id: String!, $msisdn: String!) {
      removeVoucher(cart_id: $cart_id, msisdn: $msisdn, country: "GB", channel: "App") {
        id
        cartDiscount
        cartPrice
        couponCode
        items {
          id
          promotionId
          promotionName
          promotionStartCycleValue
          promotionRemainingCyclesValue
          promotionDescription
          product {
            bundleSetting {
              isAllowedForNewCustomers
              isAllowedForExistingCustomers
              contractDuration
              __typename
            }
            ppActivationFeeDiscount
            discount
            priceAfterDiscount
            percentageDiscount
            discountType
            name
            sku
            ${typedPrice}
            __typename
          }
          quantity
          recurring
          topUpCap
          __typename
        }
        __typename
      }
    }
  `;

export const UPDATE_PRODUCT_AS_RECURRING: TypedDocumentNode<
  { setProductAsRecurring: Cart<LineAfterRenewal> },
  { item_id: string; msisdn: string; recurring: boolean; topUpCap: number }
> = gql`
  mutation ($item_id: String!, $msisdn: String!, $recurring: Boolean!, $topUpCap: Int!) {
    setProductAsRecurring(item_id: $item_id, msisdn: $msisdn, recurring: $recurring, topUpCap: $topUpCap) {
      id
      items {
        id
        product {
          name
          sku
          ppActivationFeeDiscount
          ${price}
        }
        quantity
        recurring
        topUpCap
      }
    }
  }
`;

export const CHECKOUT_CART: TypedDocumentNode<
  { checkoutCart: { order_number: string } | null },
  Record<string, never>
> = gql`
  mutation {
    checkoutCart {
      order_number
    }
  }
`;

export const GET_SIMS: TypedDocumentNode<{ getSims: string }, Record<string, never>> = gql`
  query {
    getSims
  }
`;
