import type { ComponentRef, Ref } from 'react';
import { TextInput as BrowserInput, StyleSheet, type TextInputProps } from 'react-native';

/** An iPhone's Safari zooms in on a field with smaller letters, and stays there. */
const SMALLEST_LETTERS = CSS.supports('-webkit-touch-callout', 'none') ? 16 : 0;

/** A form may write another text than was typed, and a browser then moves the caret to its end. It stays where it was. */
function keepCaret(field: HTMLInputElement) {
  const { value: typed, selectionEnd } = field;
  if (selectionEnd === null) return;
  queueMicrotask(() => {
    if (field.value === typed) return;
    const place = Math.max(0, field.value.length - (typed.length - selectionEnd));
    field.setSelectionRange(place, place);
  });
}

/** Brings what the browser's field lacks of a phone's: the end of editing, and fields that stay open on Enter. */
export function TextInput({
  onBlur,
  onChange,
  onEndEditing,
  submitBehavior,
  style,
  ...props
}: TextInputProps & { ref?: Ref<ComponentRef<typeof BrowserInput>> }) {
  const { fontSize = 0 } = StyleSheet.flatten(style) ?? {};
  return (
    <BrowserInput
      {...props}
      blurOnSubmit={submitBehavior ? submitBehavior === 'blurAndSubmit' : undefined}
      onChange={(event) => {
        keepCaret(event.target as never);
        onChange?.(event);
      }}
      onBlur={(event) => {
        onBlur?.(event);
        onEndEditing?.(event as never);
      }}
      // The frame around the field shows the focus.
      style={[
        style,
        fontSize < SMALLEST_LETTERS && { fontSize: SMALLEST_LETTERS },
        { outlineStyle: 'none' as never },
      ]}
    />
  );
}
