import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';
import type { Cart, CartItem, CartProduct } from './cart';
import { bundleSetting, price } from './productFields';

export interface SimSwapRequest {
  msisdn: string;
  status: string;
  type: string;
  sequenceNumber: string | null;
  orderId: string;
  isESim: boolean;
}

/** The cart with a replacement SIM in it. */
export interface SimSwapCart extends Cart {
  promotions:
    | {
        rewardType: string;
        oneTimeOfferRewards:
          | { offerId: string; name: string; rewardsList: { type: string; value: number; unit: string }[] }[]
          | null;
      }[]
    | null;
  items: (CartItem & {
    rewardType: string | null;
    product: CartProduct & {
      validity: number | null;
      isNotEligibleProduct: boolean | null;
      promoDuration: number | null;
    };
  })[];
}

export interface AddSimSwapProductInput {
  msisdn: string;
  product: { sku: string; name: string; simSwapReason?: string };
}

export const GET_CURRENT_SIMSWAP_REQUEST: TypedDocumentNode<
  { getCurrentSimSwapRequest: SimSwapRequest[] },
  Record<string, never>
> = gql`
  query GetCurrentSimSwapRequest {
    getCurrentSimSwapRequest {
      msisdn
      status
      type
      sequenceNumber
      orderId
      isESim
    }
  }
`;

export const ADD_SIMSWAP_PRODUCT_REQUEST: TypedDocumentNode<
  { addSimSwapProduct: SimSwapCart },
  { productInput: AddSimSwapProductInput }
> = gql`
  mutation addSimSwapProduct($productInput: AddSimSwapProductInput!) {
    addSimSwapProduct(input: $productInput) {
      id
      cartPrice
      couponCode
      allowNewSim
      cartDiscount
      allowNewAttachment
      promotions {
        rewardType
        oneTimeOfferRewards {
          offerId
          name
          rewardsList {
            type
            value
            unit
          }
        }
      }
      items {
        id
        promotionId
        promotionName
        promotionStartCycleValue
        promotionRemainingCyclesValue
        promotionDescription
        rewardType
        product {
          ${bundleSetting}
          isSimOnlyPlan
          validity
          flow
          ppActivationFeeDiscount
          billingType
          type
          isNotEligibleProduct
          discount
          priceAfterDiscount
          percentageDiscount
          discountType
          promoDuration
          name
          sku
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

export const ACTIVATE_IDLE_SIM_REPLACEMENT: TypedDocumentNode<
  { activateIdleSimReplacement: { status: string } },
  { msisdn: string; pukCode: string; iccId: string; orderType: string; orderId: string; flow?: string }
> = gql`
  mutation activateIdleSimReplacement(
    $msisdn: String!
    $pukCode: String!
    $iccId: String!
    $orderType: String!
    $orderId: String!
    $flow: String
  ) {
    activateIdleSimReplacement(
      msisdn: $msisdn
      pukCode: $pukCode
      iccId: $iccId
      orderType: $orderType
      orderId: $orderId
      flow: $flow
    ) {
      status
    }
  }
`;
