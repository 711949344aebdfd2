import { useState } from 'react';

/** What is wrong with a field, given all of them; an empty text where it will do. */
type Verdict<Values> = (values: Values) => string | undefined;

/**
 * Fields of texts that are judged when they are left, and from then on while they are mended. Spread
 * `field('email')` on its input.
 */
export function useJudgedFields<Values extends Record<string, string>>(
  atStart: Values,
  verdicts: Record<keyof Values, Verdict<Values>>,
) {
  type Name = keyof Values & string;
  const [values, setValues] = useState(atStart);
  const [left, setLeft] = useState<readonly Name[]>([]);
  const names: Name[] = Object.keys(atStart);
  const errorOf = (name: Name) => (left.includes(name) && verdicts[name](values)) || '';

  return {
    values,
    hasErrors: names.some((name) => errorOf(name)),
    /** Judges every field: a press on the form's button need not leave the last one. Answers whether all will do. */
    judgeAll() {
      setLeft(names);
      return names.every((name) => !verdicts[name](values));
    },
    field: (name: Name) => ({
      value: values[name],
      errorText: errorOf(name),
      onChangeText: (text: string) => setValues((known) => ({ ...known, [name]: text })),
      onEndEditing: () => setLeft((known) => [...known, name]),
    }),
  };
}
