import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { showToast } from '@/common/errors/toasts';
import { useLater } from '@/common/hooks/timers';
import { getCaptchaKey } from '@/common/remote/contentGates';
import { Captcha, type CaptchaHandle } from '@/platform/vendors/Captcha';

/** Between the answer and the sending of the form, in milliseconds. */
const SETTLING = 1500;

interface CaptchaSubmit {
  /** What the customer is about to do, such as "login". */
  action: string;
  /** Sends the form, with the values that it had when the customer had answered. */
  onToken(token: string): void;
}

/**
 * Lets a form ask first whether a person fills it in: draw `captcha`, and call `openCaptcha` in place of sending.
 * `isVerified` is true from the answer until the form is sent. A form that is left meanwhile is not sent.
 */
export function useCaptchaSubmit({ action, onToken }: CaptchaSubmit) {
  const { t } = useTranslation();
  const view = useRef<CaptchaHandle>(null);
  const siteKey = useSelector(getCaptchaKey);
  const [isVerified, setVerified] = useState(false);
  const { later } = useLater();
  const close = () => view.current?.close();
  const fail = () => {
    close();
    showToast(t('somethingWentWrongPleaseTryAgain'));
  };

  const takeToken = (token: string) => {
    if (!token) return;
    setVerified(true);
    later(SETTLING, () => {
      setVerified(false);
      onToken(token);
    });
  };

  return {
    openCaptcha: () => view.current?.open(),
    isVerified,
    captcha: (
      <Captcha
        ref={view}
        name={t('securityCheck')}
        siteKey={siteKey ?? ''}
        baseUrl={Config.GOOGLE_BASE_URL ?? ''}
        action={action}
        onVerify={takeToken}
        onExpire={close}
        onError={fail}
      />
    ),
  };
}
