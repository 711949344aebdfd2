import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { RATE_LIMIT } from '@/common/constants/fallbackTexts';
import { SIM_SWAP_FLOW } from '@/common/constants/requestValues';
import { errorTextOf } from '@/common/errors/errorTextOf';
import { saysTooMany } from '@/common/errors/rateLimit';
import { showToast } from '@/common/errors/toasts';
import { useOnePress } from '@/common/hooks/onePress';
import { useConfigJs } from '@/content/configJs';
import { sendOtpToEmailIdle, sendOtpToEmailRequest } from '@/state/apiUser';
import { useSubmit } from '@/state/requests/useSubmit';
import { sendSMSOTPReq } from '@/state/user/sendSMSOTPReq';
import { codeBlockOf } from './codeTexts';
import { type CodeHost, modeOf } from './otpModes';

/** Sends one more code, the way that the first one went, and tells the customer where that fails. */
export function useNewCode(host: CodeHost, onSent: () => void) {
  const logs = LogsManager.getInstance();
  const { sms } = modeOf(host);
  const limitText = useConfigJs((config) => config.tooManyRequestsErrorMessage) || RATE_LIMIT;
  const failureText = (code: unknown) =>
    errorTextOf(code, codeBlockOf(host.aemContent).activationErrorMessages);

  const email = useSubmit((state) => state.apiUser.sendOtpToEmail, {
    onSuccess() {
      onSent();
      logs.logSimSwapReplacementOtpSend(true);
    },
    onFailure({ code }) {
      showToast(failureText(code));
      logs.logSimSwapReplacementOtpSend(false);
    },
    idle: sendOtpToEmailIdle,
  });

  const [isSendingSms, run] = useOnePress();
  const sendVerifyMobileReq = (number: string, flow: string) =>
    run(async () => {
      const { sendSMSOTP, message, code } = await sendSMSOTPReq(number, Config.countryCode ?? '', flow);
      if (sendSMSOTP?.endsWith('sent successfully')) onSent();
      else showToast(saysTooMany(message) ? limitText : failureText(code));
    });

  return {
    isSending: email.isSending || isSendingSms,
    send() {
      if (sms) void sendVerifyMobileReq(sms.number(host), sms.flow);
      else email.submit(sendOtpToEmailRequest({ flow: SIM_SWAP_FLOW }));
    },
  };
}
