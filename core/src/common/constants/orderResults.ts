/** What a flow hands to the confirmation screen in place of an order number: which result to show. */

export const PAYMENT_UNSUCCESSFUL = 'PAYMENT_UNSUCCESSFUL';
export const PAY_WITH_INVOICE = 'PAY_WITH_INVOICE';
export const INCOMPLETE_USER_DETAILS = 'INCOMPLETE_USER_DETAILS';
export const POSTPAID_AGE_VALIDATION = 'POSTPAID_AGE_VALIDATION';
export const CHANGEPLANPOSTPAID = 'CHANGEPLANPOSTPAID';
export const CHANGEPLANPOSTPAIDNL = 'CHANGEPLANPOSTPAIDNL';
export const CHANGEPAYMENTMETHOD = 'CHANGEPAYMENTMETHOD';
export const FREEBOLTON = 'FREEBOLTON';
export const RENEWABLE_BOLTON = 'RENEWABLE_BOLTON';
export const BLOCKSIM = 'BLOCKSIM';
export const LEGALSUCCESSMESSAGE = 'successMessage';
export const LEGALFAILEDMESSAGE = 'failedMessage';
export const ORDER_EXISTS = 'OrderExists';
export const ORDER_FAILED = 'OrderFailed';

/* The dialog that a refused add-on purchase raises. */
export const RENEWABLE_ADDONS_PURCHASE_FLOW = 'renewableAddonFlow';
export const ALREADY_EXISTS = 'ALREADY_EXISTS';
