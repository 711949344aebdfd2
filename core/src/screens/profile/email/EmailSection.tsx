import { useTranslation } from 'react-i18next';
import { InputField } from '@/components/inputs/InputField';
import { TEST_IDS } from '@/components/testIds';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { useProfile } from '../page/ProfileContext';
import { Section } from '../page/Section';
import { useNumbersConfirmation } from '../page/useNumbersConfirmation';
import { ChangeEmailModal } from './ChangeEmailModal';
import { EmailResultPopUp } from './EmailResultPopUp';
import type { EmailContent } from './emailContent';
import { useEmailChange } from './useEmailChange';

/** What the customer logs in with, and the ways to change it. */
export function EmailSection() {
  const { t } = useTranslation();
  const { profileContent } = useProfile<EmailContent>();
  const change = useEmailChange();
  const confirmation = useNumbersConfirmation(
    profileContent.changeEmailPopup?.multiMsisdnConfirmation,
    change.begin,
  );
  return (
    <>
      <Section name="emailPassword" title={profileContent.sectionEmailPasswordHeading || t('emailPassword')}>
        <EmailPasswordTab onEditEmail={confirmation.ask} />
      </Section>
      {confirmation.popUp}
      <ChangeEmailModal
        isVisible={change.popUp === 'form'}
        content={profileContent}
        form={change.form}
        onContinue={change.actionEmailApi}
        onClose={change.closeChangeEmailModel}
      />
      <EmailResultPopUp
        isVisible={change.popUp === 'result'}
        code={change.emailResultCode}
        onClose={change.closeResult}
      />
    </>
  );
}

/** A longer address takes a second line beside its button. */
const FITS_ONE_LINE = 26;

function EmailPasswordTab({ onEditEmail }: { onEditEmail(): void }) {
  const { t } = useTranslation();
  const { navigation, profileContent, personalDetails } = useProfile<EmailContent>();
  const labels = profileContent.frmFields;
  const row = {
    required: true,
    editable: false,
    hideClearIcon: true,
    editLabel: labels?.editLinkLabel || t('edit'),
    hideEditCtaLabel: labels?.hideEditCtaLabel,
    onChangeText() {},
  };
  return (
    <>
      <InputField
        {...row}
        title={labels?.emailLabel || t('emailAddress')}
        hint={labels?.emailPlaceholder || t('emailAddress')}
        value={personalDetails.emailId}
        maxLength={250}
        multiline={personalDetails.emailId.length > FITS_ONE_LINE}
        showEditButton={!labels?.hideEditEmail}
        onEditPress={onEditEmail}
        accessibilityID={TEST_IDS.USERPROFILE_TEXTINPUT_EMAIL}
      />
      <InputField
        {...row}
        title={labels?.passwordLabel || t('password')}
        value="********"
        maxLength={256}
        showEditButton
        onEditPress={() => moveTo(navigation, 'navigate', ScreenMap.ChangePasswordScreen)}
        accessibilityID={TEST_IDS.USERPROFILE_TEXTINPUT_PASSWORD}
      />
    </>
  );
}
