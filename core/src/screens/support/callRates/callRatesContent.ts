/** A country to call, and the page with what that costs. */
export interface CallCountryEntry {
  name?: string;
  url?: string;
}

/** The block that offers the countries to call. */
export interface WhereToCall {
  title?: string;
  countries?: CallCountryEntry[];
}

/** What calls to a country cost, in the words of the content. */
export interface InternationalRates {
  selectCountryLabel?: string;
  description?: string;
  landlineLabel?: string;
  landlineCallRate?: string;
  mobileLabel?: string;
  mobileCallRate?: string;
  smsLabel?: string;
  smsRate?: string;
}
