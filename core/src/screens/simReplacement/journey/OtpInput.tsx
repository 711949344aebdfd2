import { type ComponentRef, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { TextInput } from '@/components/inputs/TextInput';
import { Theme } from '@/theme/palette';
import { changeBox } from './digitBoxes';
import { useTint } from './Notice';

interface OtpInputProps {
  length?: number;
  /** Gets the digits of all boxes, joined. */
  onChange(code: string): void;
  error: boolean;
  /** Takes the error back as soon as the customer sets about mending it. */
  setError(error: boolean): void;
}

/** A box for each digit of a code. A new `key` empties them. */
export function OtpInput({ length = 6, onChange, error, setError }: OtpInputProps) {
  const { t } = useTranslation();
  const [boxes, setBoxes] = useState(() => Array<string>(length).fill(''));
  const [focused, setFocused] = useState<number>();
  const inputs = useRef<(ComponentRef<typeof TextInput> | null)[]>([]);
  const isCursorInFront = useRef(false);
  const atRest = useTint(error ? 'error' : 'plain');
  const { borderColor: active } = useTint('highlight');

  function handleChange(text: string, index: number) {
    const change = changeBox(boxes, index, text, isCursorInFront.current);
    setBoxes(change.boxes);
    onChange(change.boxes.join(''));
    setError(false);
    if (change.focus !== undefined) inputs.current[change.focus]?.focus();
  }
  function handleKeyPress(key: string, index: number) {
    if (key === 'Backspace' && !boxes[index]) inputs.current[index - 1]?.focus();
  }
  function handleFocus(index: number) {
    setFocused(index);
    setError(false);
  }

  return (
    <View role="group" aria-label={t('verificationCode')} style={styles.row}>
      {boxes.map((digit, index) => {
        const isActive = focused === index && !error;
        return (
          <View key={index} style={styles.place}>
            <TextInput
              ref={(input) => {
                inputs.current[index] = input;
              }}
              aria-label={t('codeDigit', { place: index + 1, total: length })}
              aria-invalid={error}
              value={digit}
              keyboardType="number-pad"
              textContentType="oneTimeCode"
              autoComplete="one-time-code"
              maxFontSizeMultiplier={1.5}
              onChangeText={(text) => handleChange(text, index)}
              onKeyPress={({ nativeEvent }) => handleKeyPress(nativeEvent.key, index)}
              onSelectionChange={({ nativeEvent }) => {
                isCursorInFront.current = nativeEvent.selection.end === 0;
              }}
              onFocus={() => handleFocus(index)}
              onBlur={() => setFocused((known) => (known === index ? undefined : known))}
              style={[styles.box, atRest, isActive && { borderColor: active, borderWidth: 2 }]}
            />
            {!digit && (
              <View style={[styles.mark, { backgroundColor: isActive ? active : atRest.borderColor }]} />
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  place: { flex: 1, maxWidth: 52, alignItems: 'center' },
  box: {
    ...roboto('500'),
    width: '100%',
    height: 50,
    padding: 0,
    borderWidth: 1,
    borderRadius: 8,
    fontSize: 20,
    textAlign: 'center',
    color: Theme.primaryColors.darkChambray,
  },
  mark: { position: 'absolute', bottom: 11, width: 18, height: 2, pointerEvents: 'none' },
});
