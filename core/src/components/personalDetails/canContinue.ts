import { isStringNotEmpty } from '@/common/format/values';

interface Field {
  value: string;
  errorText?: string;
}

export interface FormStanding {
  /** Those that the form asks for: the passwords only where an account is opened. */
  fields: Field[];
  hasAddress: boolean;
  breaksPasswordRules: boolean;
  isExistingCustomer: boolean;
}

const isFilledIn = ({ value, errorText }: Field) => isStringNotEmpty(value) && !errorText;

/** Whether the form has all that an order needs. */
export const canContinue = (form: FormStanding): boolean =>
  form.fields.every(isFilledIn) && form.hasAddress && !form.breaksPasswordRules && !form.isExistingCustomer;
