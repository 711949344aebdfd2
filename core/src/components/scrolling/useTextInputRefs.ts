import { useRef } from 'react';
import { useLater } from '@/common/hooks/timers';

interface TextInputHandle {
  customSetFocus(): void;
}

/**
 * Moves the cursor between the fields of a form. Each field registers under its name, by
 * `<InputField ref={textInputRef(NAME)} />`; `focusTextInput(NAME, 800)` then puts the cursor there, later if
 * wanted. A field that isn't there is passed over.
 */
export function useTextInputRefs<Name extends string>(names: readonly Name[]) {
  const textInputRefs = useRef<Partial<Record<Name, TextInputHandle | null>>>({});
  const { later } = useLater();

  const textInputRef = (name: (typeof names)[number]) => (field: TextInputHandle | null) => {
    textInputRefs.current[name] = field;
  };
  const focusTextInput = (name: Name, delay?: number) => {
    const focus = () => textInputRefs.current[name]?.customSetFocus();
    if (!textInputRefs.current[name]) return;
    if (delay) later(delay, focus);
    else focus();
  };
  return { textInputRefs, textInputRef, focusTextInput };
}
