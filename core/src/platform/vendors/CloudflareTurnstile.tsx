import { StyleSheet, View } from 'react-native';
import { buildValues } from '../buildValues';
import { inert } from '../screen/inert';
import { WebPage } from '../screen/WebPage';

/** What the page says, as JSON: `data` is the token, or why there is none. */
export interface TurnstileMessage {
  type?: 'success' | 'error' | 'unsupported' | 'expired';
  data?: string;
}

/** A value as a script reads it. It can't end the script's element. */
const inScript = (value: string) => JSON.stringify(value).replace(/</g, '\\u003c');

/** Fetches the provider's script, waits some five seconds for it, and runs its widget once. */
export const turnstilePage = (siteKey: string, host: string) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><title>Captcha</title></head>
<body><form><div id="widget"></div></form><script>
const tell = (type, data) => window.ReactNativeWebView?.postMessage(JSON.stringify({ type, data }));
const source = document.createElement('script');
source.src = ${inScript(`${host}/turnstile/v0/api.js`)};
source.async = true;
document.head.append(source);

function run() {
  try {
    turnstile.render('#widget', {
      sitekey: ${inScript(siteKey)},
      size: 'invisible',
      callback: (token) => tell('success', token),
      'error-callback': (code) => tell('error', code || 'unknown_error'),
      'unsupported-callback': () => tell('unsupported', 'device_not_supported'),
      'expired-callback': () => tell('expired', 'token_expired'),
    });
    turnstile.execute('#widget');
  } catch (error) {
    tell('error', error?.message || 'init_error');
  }
}

let checks = 0;
const waiting = setInterval(() => {
  if (!window.turnstile && ++checks < 50) return;
  clearInterval(waiting);
  if (window.turnstile) run();
  else tell('error', 'init_timeout');
}, 100);
</script></body></html>`;

interface CloudflareTurnstileProps {
  /** Gets every `TurnstileMessage` of the page, as its text. */
  onResponse(message: string): void;
}

/** The captcha that asks the customer nothing. It takes no room, and runs once each time that it is mounted. */
export function CloudflareTurnstile({ onResponse }: CloudflareTurnstileProps) {
  const { CF_SITE_KEY = '', challengeUrl = '' } = buildValues;
  const mayGo = (address: string) => address.startsWith(`${challengeUrl}/`);
  return (
    <View {...inert(true)} aria-hidden style={styles.nowhere}>
      <WebPage
        html={turnstilePage(CF_SITE_KEY, challengeUrl)}
        origins={['*']}
        mayGo={mayGo}
        hasOneWindow
        onMessage={onResponse}
        testID="turnstile"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  nowhere: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
