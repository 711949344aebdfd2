import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ERROR_TYPES } from '@/common/enums/errors';
import { saysTooMany } from '@/common/errors/rateLimit';
import { showToast } from '@/common/errors/toasts';
import { readCodeBlock } from '@/common/storage/codeBlock';
import { sendPinEmailForPukIdle, sendPinEmailForPukRequest } from '@/state/apiMinor';
import { useSubmit } from '@/state/requests/useSubmit';
import { verifyByCode } from '@/state/user/verifyByCode';
import type { ManageSimEntry } from './manageSimContent';
import type { ManageSimNavigation } from './useSimList';

/** A PUK is told for a code that comes by e-mail. The code screen fetches it, and hands it back in the parameters. */
export function usePukRequest(navigation: ManageSimNavigation) {
  const { t } = useTranslation();
  const [pukNumber, setPukNumber] = useState<string>();
  const [blockedMinutes, setBlockedMinutes] = useState<number>();

  const askForCode = () => {
    if (navigation.isFocused()) verifyByCode(navigation, { msisdn: pukNumber, fromManageScreen: true });
  };
  const { submit, isSending } = useSubmit(({ apiMinor }) => apiMinor.sendPinEmailPuk, {
    onSuccess: askForCode,
    onFailure({ message, code }) {
      // The code of an earlier e-mail may still be good.
      if (saysTooMany(message)) askForCode();
      else showToast(t('somethingWentWrong'), undefined, ERROR_TYPES.SYSTEM_ERROR, code);
    },
    idle: sendPinEmailForPukIdle,
  });

  async function handlePressSeeYourPuk({ simNumber }: ManageSimEntry) {
    const block = await readCodeBlock();
    if (block) setBlockedMinutes(block.minutesLeft);
    else if (submit(sendPinEmailForPukRequest({ msisdn: simNumber, captcha: '' }))) setPukNumber(simNumber);
  }

  return { handlePressSeeYourPuk, isSending, blockedMinutes };
}
