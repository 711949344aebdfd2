/** A way to pay that the provider offers. */
export interface OfferedMethod {
  /** A `PaymentType`, or another type of the provider. */
  type: string;
  name?: string;
  brands?: string[];
  /** The banks to choose from. */
  issuers?: { id: string; name: string }[];
  /** The fields that its form asks for. */
  details?: { key: string; type: string }[];
}

/** A method that the customer has left with the provider. Only cards have a `brand`. */
export interface StoredMethod {
  id: string;
  type: string;
  brand?: string | null;
  lastFour?: string;
  expiryMonth?: string;
  expiryYear?: string;
}

export interface PaymentMethodsReply {
  paymentMethods?: OfferedMethod[];
  storedPaymentMethods?: StoredMethod[];
}

/** A method that the customer keeps with us, for renewals and bills. */
export interface SavedPaymentMethod {
  id: string;
  type?: string | null;
  brand?: string | null;
  lastFour?: string | null;
  number?: string | null;
  expiryMonth?: string | null;
  expiryYear?: string | null;
  ownerName?: string | null;
  holderName?: string | null;
  iban?: string | null;
  /** Of a PayPal account. */
  shopperEmail?: string | null;
  actions?: { deletable?: boolean | null; setAsDefault?: boolean | null } | null;
}

export interface SavedPaymentMethods {
  defaultPaymentMethod?: SavedPaymentMethod | null;
  savedPaymentMethods?: SavedPaymentMethod[] | null;
  /** What the bills of a contract can be moved to. */
  paymentMethods?: { type: string }[] | null;
  user?: { changeBankAccountPending?: boolean | null; isPaymentMethodUpdateAllowed?: boolean | null } | null;
}
