import type { ComponentType, ReactNode } from 'react';
import type { TextInputProps } from 'react-native';

export interface BillingAddress {
  street?: string;
  houseNumberOrName?: string;
  city?: string;
  postalCode?: string;
  stateOrProvince?: string;
  country?: string;
}

export interface AddressSuggestion {
  id: string;
  address: BillingAddress;
}

/** How the app answers the address form. */
export interface AddressForm {
  update(suggestions: AddressSuggestion[]): void;
  /** Without an address the customer writes it by hand. */
  confirm(chosen: Partial<AddressSuggestion>): void;
}

export interface AddressLookup {
  onAddressLookup(text: string | undefined, form: AddressForm): void;
  onAddressSelected(suggestion: AddressSuggestion, form: AddressForm): void;
}

export interface RecurringPaymentRequest {
  description: string;
  regularBilling: {
    /** In minor units. */
    amount: number;
    label: string;
    intervalCount: number;
    intervalUnit: string;
    startDate: string;
  };
  managementURL?: string;
}

/** All that a provider's kit is told. Ours talks to nobody and lists no methods, so it reads only a part. */
export interface DropInConfiguration {
  /** In minor units. Without one the forms name none. */
  amount?: { value: number; currency: string };
  countryCode?: string;
  clientKey?: string;
  environment?: string;
  returnUrl: string;
  locale: string;
  list: { showPreselectedStoredPaymentMethod: boolean; skipListWhenSinglePaymentMethod: boolean };
  card: AddressLookup & {
    holderNameRequired: boolean;
    hideCvc: boolean;
    hideCvcStoredCard: boolean;
    showStorePaymentField: boolean;
    supported: string[];
    addressVisibility: 'lookup' | 'none';
  };
  applepay: { merchantID: string; merchantName: string; recurringPaymentRequest?: RecurringPaymentRequest };
}

export interface DropInMethod {
  type: string;
  name?: string;
  /** The banks to choose from. */
  issuers?: { id: string; name: string }[];
}

/** What the customer entered. It holds card and account numbers: never log, store or report it. */
export interface SubmittedData {
  paymentMethod: { type: string; iban?: string; [field: string]: unknown };
  storePaymentMethod?: boolean;
  billingAddress?: BillingAddress;
  returnUrl: string;
}

export interface DropInError {
  /** The customer closed the form, or left the bank's page without an answer. */
  errorCode: 'canceledByShopper' | 'leftAtBank';
  message: string;
}

export interface DropInHandle {
  /** Opens the form of one type of method. */
  start(type: string): void;
  /** Takes the customer through the step at the bank that a payment's reply asks for. */
  handleAction(action: { url?: string }): void;
}

interface FieldProps
  extends Pick<TextInputProps, 'keyboardType' | 'maxLength' | 'autoComplete' | 'autoCapitalize'> {
  ref?(input: { customSetFocus(): void } | null): void;
  title: string;
  hint?: string;
  value: string;
  errorText?: string;
  /** The brand of a card, whose mark stands in the field. */
  brand?: string;
  onChangeText(text: string): void;
  onEndEditing?(): void;
}

export interface FrameProps {
  title: string;
  isVisible: boolean;
  buttonLabel: string;
  onButtonPress(): void;
  onClose(): void;
  onDismiss(): void;
  children: ReactNode;
}

/** The widgets and services that the app lends to the forms, so that they look and speak like the rest of it. */
export interface DropInLook {
  language: string;
  Frame: ComponentType<FrameProps>;
  Field: ComponentType<FieldProps>;
  Tick: ComponentType<{ label: string; isChecked: boolean; onChange(isChecked: boolean): void }>;
  /** A row to press; with `isChecked` it is one of several choices. */
  Option: ComponentType<{ label: string; isChecked?: boolean; onPress(): void }>;
  Link: ComponentType<{ label: string; onPress(): void }>;
  Words: ComponentType<{ kind?: 'heading' | 'note' | 'error'; children: string }>;
  formatAmount(amount: { value: number; currency: string }): string;
  /** Shows a page of the bank. Answers the result that it came back with, or none. */
  showBankPage(url: string): Promise<string | undefined>;
}
