import { useState } from 'react';
import { useConfigJs } from '@/content/configJs';

/** Holds the token of a `CaptchaView`, and adds it to the variables of a request that the back end guards. */
export function useInvisibleCaptcha() {
  const captchaIntegration = useConfigJs(({ captchaConfigs }) =>
    captchaConfigs?.enableAppCaptcha ? captchaConfigs.captchaIntegration : undefined,
  );
  const [captcha, setCaptcha] = useState('');
  return {
    isCaptchaRequired: Boolean(captchaIntegration),
    /** No token drops the one that is held. */
    handleCaptchaToken: (token?: string | null) => setCaptcha(token ?? ''),
    addCaptchaVariables: <Variables extends object>(variables: Variables) =>
      captcha && captchaIntegration ? { ...variables, captchaIntegration, captcha } : variables,
  };
}
