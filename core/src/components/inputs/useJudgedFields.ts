import { useState } from 'react';
import { useTextInputRefs } from '@/components/scrolling/useTextInputRefs';

/** What is wrong with a field, given all of them; an empty text where it will do. */
type Verdict<Values> = (values: Values) => string | undefined;

type NameOfText<Values> = {
  [Name in keyof Values]: Values[Name] extends string ? Name : never;
}[keyof Values];

/**
 * The fields of a form, which `atStart` lists from top to bottom. Each is judged when it is left or chosen, and from
 * then on while it is mended. Spread `field('email')` on an `InputField`; for a tick, a day or a choice there are
 * `values`, `setValue` and `errorOf`.
 */
export function useJudgedFields<Values extends object>(
  atStart: Values,
  verdicts: Partial<Record<keyof Values, Verdict<Values>>>,
) {
  type Name = keyof Values & string;
  const names = Object.keys(atStart) as Name[];
  const [values, setValues] = useState(atStart);
  const [judged, setJudged] = useState<readonly Name[]>([]);
  /** What the back end said of a value. It stands until the field is changed: then another try may go better. */
  const [refusal, setRefusal] = useState<{ name: Name; value: unknown; text: string }>();
  const { textInputRefs, textInputRef, focusTextInput } = useTextInputRefs(names);

  const faultOf = (name: Name) => verdicts[name]?.(values) || (refusal?.name === name && refusal.text) || '';
  const errorOf = (name: Name) => (judged.includes(name) ? faultOf(name) : '');
  const judge = (name: Name) => setJudged((known) => (known.includes(name) ? known : [...known, name]));
  const change = (name: Name, value: unknown) => {
    setValues((known) => ({ ...known, [name]: value }));
    setRefusal((known) => (known?.name === name && known.value !== value ? undefined : known));
  };
  const field = (name: NameOfText<Values> & Name) => ({
    ref: textInputRef(name),
    value: values[name] as string,
    errorText: errorOf(name),
    onChangeText: (text: string) => change(name, text),
    onEndEditing: () => judge(name),
  });

  return {
    values,
    errorOf,
    /** Whether the customer sees an error. */
    hasErrors: names.some(errorOf),
    /** Whether every field will do, judged yet or not. */
    isComplete: !names.some(faultOf),
    focus: focusTextInput,

    setValue<Field extends Name>(name: Field, value: Values[Field]) {
      change(name, value);
      judge(name);
    },
    /** Returns a field to its start, without an error. */
    reset(name: Name) {
      change(name, atStart[name]);
      setJudged((known) => known.filter((other) => other !== name));
    },
    /** Shows what the back end has against a field, and puts the cursor there. */
    setError(name: Name, text: string) {
      setRefusal({ name, value: values[name], text });
      judge(name);
      focusTextInput(name);
    },
    /**
     * Judges every field, since a press on the form's button need not leave the last one, and puts the cursor into the
     * first bad one that takes it. Answers whether all will do.
     */
    judgeAll() {
      setJudged(names);
      const bad = names.filter(faultOf);
      const first = bad.find((name) => textInputRefs.current[name]);
      if (first) focusTextInput(first);
      return bad.length === 0;
    },
    field,
    /** The same for a field that is judged at every key. */
    eagerField: (name: NameOfText<Values> & Name) => ({
      ...field(name),
      onChangeText(text: string) {
        change(name, text);
        judge(name);
      },
    }),
  };
}
