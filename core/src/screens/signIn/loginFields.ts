/* What the fields of every sign-in form have in common. */

/** Its return key leads to the next field. */
export const emailInput = {
  required: true,
  editable: true,
  maxLength: 100,
  keyboardType: 'email-address',
  returnKeyType: 'next',
  submitBehavior: 'submit',
} as const;

export const passwordInput = {
  required: true,
  editable: true,
  maxLength: 256,
  secureTextEntry: true,
} as const;
