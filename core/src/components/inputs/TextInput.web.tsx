import type { ComponentRef, Ref } from 'react';
import { TextInput as BrowserInput, type TextInputProps } from 'react-native';

/** Brings what the browser's field lacks of a phone's: the end of editing, and fields that stay open on Enter. */
export function TextInput({
  onBlur,
  onEndEditing,
  submitBehavior,
  style,
  ...props
}: TextInputProps & { ref?: Ref<ComponentRef<typeof BrowserInput>> }) {
  return (
    <BrowserInput
      {...props}
      blurOnSubmit={submitBehavior ? submitBehavior === 'blurAndSubmit' : undefined}
      onBlur={(event) => {
        onBlur?.(event);
        onEndEditing?.(event as never);
      }}
      // The frame around the field shows the focus.
      style={[style, { outlineStyle: 'none' as never }]}
    />
  );
}
