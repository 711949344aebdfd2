/** What the gateway says when it refuses a product; the app compares with these and shows its own texts. */
export const cartErrorMessage = {
  ALREADY_EXISTS: 'Item already exists',
  NOT_COMPATIBLE:
    'The plan you are trying to add to the cart is incompatible. Please remove the existing plan from the cart and try again',
  NOT_ELIGIBLE: 'You are not eligible to purchase this product',
  ALREADY_SUBSCRIBED: 'already_subscribed_to_this_addon',
  PURCHASE_BLOCKED_LOSS_MAKING: 'purchase_blocked_loss_making',
} as const;
