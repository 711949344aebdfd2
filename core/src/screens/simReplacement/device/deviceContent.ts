import type { ListOption } from '@/components/dropdowns/ListDropDown';

export interface PhoneModel extends ListOption {
  value?: string;
  /** Not every copy takes an eSIM, so the customer has to look. */
  requiresCompatibilityAcknowledgement?: boolean;
}

export interface PhoneBrand extends ListOption {
  value?: string;
  models?: PhoneModel[];
}

export interface ListTexts {
  label?: string;
  placeholder?: string;
  /** For phones that the list lacks. The description is HTML. */
  notListed?: { title?: string; description?: string; inputPlaceholder?: string };
}

/** The questions about the phone that is to get an eSIM, as two blocks of the content have them. */
export interface DeviceTexts {
  phoneBrand?: ListTexts;
  phoneModel?: ListTexts;
  brands?: PhoneBrand[];
  esimCheckWithEID?: {
    icon?: string;
    title?: string;
    /** HTML. */
    description?: string;
    eidAppImage?: string;
    acknowledgeText?: string;
  };
}
