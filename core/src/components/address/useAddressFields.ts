import { useState } from 'react';
import { useTextInputRefs } from '@/components/scrolling/useTextInputRefs';
import type { AddressValues } from './addressRecords';
import type { AddressField } from './addressTexts';

export const addressFields = ['street', 'houseNumber', 'postcode', 'city'] as const;

type Errors = Partial<AddressValues>;

/**
 * The texts of an address form, each judged as it is typed. What is filled in for the customer is taken unjudged: a
 * service knows its streets better than our patterns do.
 *
 * @param prefill Replaces the texts, and their errors, whenever it says something new.
 * @param isStored The customer hasn't found it themselves, so it gives way to what they have typed by then.
 */
export function useAddressFields(
  prefill: AddressValues,
  faultOf: (field: AddressField, text: string) => string,
  isStored = false,
) {
  const [values, setValues] = useState(prefill);
  const [errors, setErrors] = useState<Errors>({});
  const [filled, setFilled] = useState(prefill);
  const differs = (texts: AddressValues) => addressFields.some((field) => filled[field] !== texts[field]);
  if (differs(prefill)) {
    setFilled(prefill);
    if (!isStored || !differs(values)) {
      setValues(prefill);
      setErrors({});
    }
  }
  const { textInputRef, focusTextInput } = useTextInputRefs(addressFields);

  const set = (field: AddressField, text: string, error = faultOf(field, text)) => {
    setValues((known) => ({ ...known, [field]: text }));
    setErrors((known) => ({ ...known, [field]: error }));
  };
  return {
    values,
    set,
    setErrors,
    isGood: (field: AddressField) => Boolean(values[field].trim()) && !errors[field],
    /** For an `InputField`, which hands its text over again when it is left. The return key leads to `next`. */
    field: (field: AddressField, next?: AddressField) => ({
      ref: textInputRef(field),
      value: values[field],
      errorText: errors[field],
      onChangeText: (text: string) => set(field, text),
      ...(next && {
        returnKeyType: 'next' as const,
        submitBehavior: 'submit' as const,
        onSubmitEditing: () => focusTextInput(next),
      }),
    }),
  };
}
