import { useEffect, useRef } from 'react';
import { useCaptchaSubmit } from '@/components/inputs/useCaptchaSubmit';
import { captchaRequest } from '@/state/apiUser';
import { useRequestOutcome } from '@/state/requests/useRequestOutcome';

export const EMPTY_CAPTCHA = 'Empty captcha';

/**
 * Puts the captcha before a form's requests while the back end doubts this phone. Draw `captcha`, send through
 * `withCaptcha`, and tell `attemptEnded` of each answer. `isSettling` is true between a solved captcha and the sending.
 */
export function useCaptchaWhenDue(action: string) {
  const isRequired = useRef(false);
  /** A refusal has demanded it, which an older answer that is still on its way doesn't undo. */
  const isDemanded = useRef(false);
  const waiting = useRef<(token: string) => void>(undefined);
  const { openCaptcha, isVerified, captcha } = useCaptchaSubmit({
    action,
    onToken: (token) => waiting.current?.(token),
  });

  const ask = useRequestOutcome(({ apiUser }) => apiUser.CaptchaDetails, {
    onSuccess() {
      isRequired.current = isDemanded.current;
    },
    onFailure({ message }) {
      if (message === EMPTY_CAPTCHA) isRequired.current = true;
    },
  });
  useEffect(() => ask(captchaRequest()), []);

  return {
    captcha,
    isSettling: isVerified,
    /** Sends at once with an empty token, or with a real one once there is one. A closed captcha sends nothing. */
    withCaptcha(send: (token: string) => void) {
      if (!isRequired.current) return send('');
      waiting.current = send;
      openCaptcha();
    },
    /** Finds out what the next attempt needs. Takes the message of a failure. */
    attemptEnded(message?: unknown) {
      isDemanded.current = message === EMPTY_CAPTCHA;
      if (isDemanded.current) isRequired.current = true;
      else ask(captchaRequest());
    },
  };
}
