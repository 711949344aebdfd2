import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { APP_CONFIG } from '@/common/config/config';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { validateRuledPassword } from '@/common/validate/passwords';
import { useJudgedFields } from '@/components/inputs/useJudgedFields';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { changePasswordIdle, changePasswordRequest } from '@/state/apiUser';
import { useSubmit } from '@/state/requests/useSubmit';
import { usePasswordPair } from '../usePasswordPair';
import type { ChangeTexts } from './passwordContent';

const WRONG_OLD_PASSWORD = 'Please enter your old password correctly';

/** Replaces the password of a signed-in customer, who has to know the present one. */
export function useChangePassword(navigation: Navigation, texts: ChangeTexts) {
  const { t } = useTranslation();
  const logs = LogsManager.getInstance();
  const pair = usePasswordPair();
  const form = useJudgedFields(
    { oldPassword: '' },
    { oldPassword: ({ oldPassword }) => validateRuledPassword(oldPassword) },
  );
  const [stage, setStage] = useState<'changed' | 'leaving'>();

  function refuse(text?: string, code?: string) {
    showToast(text || t('somethingWentWrong'), undefined, ERROR_TYPES.SYSTEM_ERROR, code);
    logs.logChangePassword(false);
  }
  const { submit, isSending } = useSubmit(({ apiUser }) => apiUser.changePassword, {
    onSuccess({ data }) {
      if (data.changePassword !== true) return refuse();
      setStage('changed');
      logs.logChangePassword(true);
    },
    onFailure: ({ message, code }) =>
      refuse(
        message === WRONG_OLD_PASSWORD ? texts.validationMessages?.invalidOldPassowordMsg : message,
        code,
      ),
    idle: changePasswordIdle,
  });

  const canSave = !isSending && !stage && form.isComplete && pair.isValid;
  return {
    oldField: {
      ...form.field('oldPassword'),
      onChangeText: (text: string) => form.setValue('oldPassword', text),
    },
    pair,
    isSending,
    canSave,
    save() {
      if (!canSave) return;
      Keyboard.dismiss();
      submit(changePasswordRequest({ oldPassword: form.values.oldPassword, newPassword: pair.password }));
    },
    cancel() {
      Keyboard.dismiss();
      moveTo(navigation, 'back');
    },
    isChanged: stage === 'changed',
    closeCard: () => setStage('leaving'),
    /** No way leads back to the form. */
    leave() {
      const name = APP_CONFIG.forceLogin ? ScreenMap.UserLogin : ScreenMap.HomeScreen;
      moveTo(navigation, 'reset', [{ name, params: { passwordUpdated: true } }]);
    },
  };
}
