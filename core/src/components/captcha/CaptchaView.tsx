import { CaptchaIntegration } from '@/common/constants/contentValues';
import { useConfigJs } from '@/content/configJs';
import { CloudflareTurnstile, type TurnstileMessage } from '@/platform/vendors/CloudflareTurnstile';

/** Whether the country's invisible captcha is one that the app can run. Else no token ever comes. */
export const useGivesTokens = () =>
  useConfigJs(
    ({ captchaConfigs }) =>
      Boolean(captchaConfigs?.enableAppCaptcha) &&
      captchaConfigs?.captchaIntegration === CaptchaIntegration.CLOUDFLARE,
  );

function tokenOf(message: string): string | null {
  try {
    const { type, data } = JSON.parse(message) as TurnstileMessage;
    return type === 'success' && typeof data === 'string' && data ? data : null;
  } catch {
    return null;
  }
}

/** Runs the invisible captcha of the country's provider, and reports a token or that there is none. */
export function CaptchaView({ onResponse }: { onResponse(token: string | null): void }) {
  if (!useGivesTokens()) return null;
  return <CloudflareTurnstile onResponse={(message) => onResponse(tokenOf(message))} />;
}
