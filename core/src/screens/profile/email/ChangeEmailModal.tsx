import { useTranslation } from 'react-i18next';
import { confirm_email, new_email } from '@/common/constants/markers';
import { Button } from '@/components/buttons/Button';
import { InputField } from '@/components/inputs/InputField';
import { Sheet } from '@/components/modal/Sheet';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import type { ProfileContent } from '../page/profileContent';
import type { EmailContent } from './emailContent';
import type { EmailField, NewEmail } from './useNewEmail';

interface ChangeEmailModalProps {
  isVisible: boolean;
  content: ProfileContent & EmailContent;
  form: NewEmail;
  onContinue(): void;
  onClose(): void;
}

/** Takes the new address twice. */
export function ChangeEmailModal({ isVisible, content, form, onContinue, onClose }: ChangeEmailModalProps) {
  const { t } = useTranslation();
  const labels = content.frmFields;
  const fieldOf = (field: EmailField) =>
    ({
      required: true,
      maxLength: 100,
      keyboardType: 'email-address',
      value: form.texts[field],
      errorText: form.messages[field],
      onChangeText: (text: string) => form.type(field, text),
      onEndEditing: () => form.leave(field),
    }) as const;

  return (
    <Sheet
      isVisible={isVisible}
      title={content.changeEmailHeading || t('emailAddress')}
      ignoresBackdrop
      onClose={onClose}
      buttons={
        <>
          <Button
            disabled={!form.canContinue}
            onPress={onContinue}
            accessibilityID={TEST_IDS.PROFILE_BUTTON_EMAIL_CHANGE_CONTINUE}
            clickEvent={ScreenMap.AddressVerificationScreen}
          >
            {labels?.ctaContinueLabel || t('Continue')}
          </Button>
          <Button
            outline
            onPress={onClose}
            accessibilityID={TEST_IDS.PROFILE_BUTTON_EMAIL_CHANGE_CANCEL}
            clickEvent={ScreenMap.UserProfileScreen}
          >
            {labels?.ctaCancelLabel || t('Cancel')}
          </Button>
        </>
      }
    >
      {form.captcha}
      <InputField
        {...fieldOf(new_email)}
        title={labels?.newEmailLabel || t('emailAddress')}
        hint={labels?.newEmailPlacehodler}
        accessibilityID={TEST_IDS.PROFILE_TEXTINPUT_EMAIL_CHANGE}
      />
      <InputField
        {...fieldOf(confirm_email)}
        title={labels?.newConfirmEmailLabel || t('confirmButton')}
        hint={labels?.newConfirmEmailPlacehodler}
        accessibilityID={TEST_IDS.PROFILE_TEXTINPUT_CONFIRM_EMAIL_CHANGE}
      />
    </Sheet>
  );
}
