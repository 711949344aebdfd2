/* Fields of a product that several documents ask for. */

export const bundleSetting =
  'bundleSetting { isAllowedForNewCustomers isAllowedForExistingCustomers contractDuration }';

export const price = 'price { regularPrice { amount { currency value } } }';

export const typedPrice =
  'price { regularPrice { amount { currency value __typename } __typename } __typename }';
