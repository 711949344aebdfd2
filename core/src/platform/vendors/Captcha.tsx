import { type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { preferredLanguages } from '../device/locale';
import { Layer } from '../screen/Layer';
import { WebPage } from '../screen/WebPage';

export interface CaptchaHandle {
  open(): void;
  close(): void;
}

export interface CaptchaProps {
  /** What a screen reader calls it. */
  name: string;
  siteKey: string;
  /** Where the page of the captcha service stands. */
  baseUrl: string;
  /** What the customer is about to do, such as "login". */
  action?: string;
  onVerify(token: string): void;
  /** The customer took so long that the token is void. */
  onExpire?(): void;
  onError?(message: string): void;
  onClose?(): void;
  ref?: Ref<CaptchaHandle>;
}

/** What the page says: `{"event":"verify","token":"…"}`. */
interface Said {
  event?: 'verify' | 'expire' | 'error' | 'close';
  token?: string;
  message?: string;
}

function read(text: string): Said {
  try {
    return (JSON.parse(text) as Said | null) ?? {};
  } catch {
    return {};
  }
}

/** The question that a person answers more easily than a program. Shown while open. */
export function Captcha({
  name,
  siteKey,
  baseUrl,
  action = '',
  onVerify,
  onExpire,
  onError,
  onClose,
  ref,
}: CaptchaProps) {
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close: () => setOpen(false) }));

  const dismiss = () => {
    setOpen(false);
    onClose?.();
  };
  const listen = (text: string) => {
    const { event, token, message } = read(text);
    if (event === 'verify' && token) {
      setOpen(false);
      onVerify(token);
    }
    if (event === 'expire') onExpire?.();
    if (event === 'error') onError?.(message ?? '');
    if (event === 'close') dismiss();
  };

  const query = Object.entries({ key: siteKey, action, language: preferredLanguages()[0] ?? 'en' })
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&');
  return (
    <Layer name={name} visible={isOpen} animationType="fade" onClose={dismiss} onBack={dismiss}>
      <View style={styles.screen}>
        <Pressable style={styles.shade} onPress={dismiss} accessible={false} />
        <View style={styles.card}>
          <WebPage
            address={`${baseUrl}?${query}`}
            onMessage={listen}
            onError={(error) => onError?.(error.message)}
          />
        </View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(20, 23, 31, 0.4)' },
  card: { width: 320, height: 220, borderRadius: 16, overflow: 'hidden', backgroundColor: '#fff' },
});
