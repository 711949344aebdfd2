import { useRef, useState } from 'react';
import type { Say } from './texts';
import type { DropInConfiguration, DropInLook, DropInMethod, FrameProps, SubmittedData } from './types';

/** What the form of each method is given. */
export interface FormProps {
  method: DropInMethod;
  configuration: DropInConfiguration;
  look: DropInLook;
  say: Say;
  frame: Pick<FrameProps, 'isVisible' | 'buttonLabel' | 'onClose' | 'onDismiss'>;
  submit(data: Omit<SubmittedData, 'returnUrl'>): void;
}

/**
 * The fields of a form, from top to bottom. What is wrong with one shows once it was left with a text in it, or the
 * button was pressed.
 */
export function useFields<Name extends string>(
  atStart: Record<Name, string>,
  faultsOf: (values: Record<Name, string>) => Partial<Record<Name, string | false>>,
) {
  const names = Object.keys(atStart) as Name[];
  const [values, setValues] = useState(atStart);
  const [judged, setJudged] = useState<Name[]>([]);
  const inputs = useRef(new Map<Name, { customSetFocus(): void } | null>());
  const faults = faultsOf(values);
  const fill = (some: Partial<Record<Name, string>>) => setValues((known) => ({ ...known, ...some }));

  return {
    values,
    fill,
    /** Answers whether all will do; else the cursor goes to the first that won't. */
    judgeAll() {
      const bad = names.filter((name) => faults[name]);
      setJudged(bad);
      if (bad[0]) inputs.current.get(bad[0])?.customSetFocus();
      return bad.length === 0;
    },
    field: (name: Name, tidy = (typed: string) => typed) => ({
      ref(input: { customSetFocus(): void } | null) {
        inputs.current.set(name, input);
      },
      value: values[name],
      errorText: String((judged.includes(name) && faults[name]) || ''),
      onChangeText: (typed: string) => setValues((known) => ({ ...known, [name]: tidy(typed) })),
      onEndEditing: () => setJudged((known) => (values[name] ? [...known, name] : known)),
    }),
  };
}

export type Fields<Name extends string> = ReturnType<typeof useFields<Name>>;
