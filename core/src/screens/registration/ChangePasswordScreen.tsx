import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { Button } from '@/components/buttons/Button';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { InputField } from '@/components/inputs/InputField';
import { FormPanel } from '@/components/layout/FormPanel';
import { Screen } from '@/components/layout/Screen';
import { Modal } from '@/components/modal/Modal';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import type { ScreenProps } from '@/navigation/moveTo';
import { changePasswordStyles as styles } from './password/changePasswordStyles';
import { useChangeContent } from './password/passwordContent';
import { roomForRules } from './password/roomForRules';
import { useChangePassword } from './password/useChangePassword';

const look = {
  showPwdIcon: true,
  viewContainerStyle: styles.nameInputLast,
  titleTextStyle: styles.inputTitle,
  inputTextStyle: styles.inputTitleEmail,
  requiredAsterikStyle: styles.asterikStyle,
};

/** The present password, and twice the new one. */
export function ChangePasswordScreen({ navigation }: ScreenProps<'ChangePasswordScreen'>) {
  const { t } = useTranslation();
  const { page, texts, successTitle } = useChangeContent();
  const change = useChangePassword(navigation, texts);
  const { pair } = change;
  const labels = texts.frmFields;
  const success = successTitle || t('passwordSuccessfullyUpdated');

  return (
    <>
      <Screen
        title={null}
        header={{ showActionIcons: true }}
        ground="tinted"
        page={page}
        isBusy={change.isSending}
        scrollProps={roomForRules()}
      >
        <FormPanel style={styles.personalContainer}>
          <Heading level={1} testID={TEST_IDS.CHANGEPWD_LABEL_HEADING} style={styles.personalText}>
            {texts.changePasswordHeading || t('createNewPassword')}
          </Heading>
          <InputField
            {...look}
            {...change.oldField}
            title={labels?.oldPasswordLabel || t('yourPassword')}
            required
            editable
            secureTextEntry
            maxLength={256}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => pair.focusPassword()}
            accessibilityID={TEST_IDS.PROFILE_TEXTINPUT_OLDPASSWORD_CHANGE}
          />
          <InputField
            {...look}
            {...pair.passwordField}
            title={labels?.newPasswordLabel || t('enterNewPassword')}
            accessibilityID={TEST_IDS.PROFILE_TEXTINPUT_NEW_PASSWORD_CHANGE}
          />
          <InputField
            {...look}
            {...pair.confirmationField}
            title={labels?.confirmNewPasswordLabel || t('reEnterNewPassword')}
            onSubmitEditing={change.save}
            accessibilityID={TEST_IDS.PROFILE_TEXTINPUT_CONFIRM_NEW_PASSWORD_CHANGE}
          />
          <View style={styles.buttonContainer}>
            <Button
              capitalize
              disabled={!change.canSave}
              onPress={change.save}
              accessibilityID={TEST_IDS.PROFILE_BUTTON_PASSWORD_CHANGE_SAVE}
              clickEvent={CLICK_EVENTS.CHANGE_PWD_SUCCESS}
            >
              {labels?.ctaButtonLabel || t('continueLabel')}
            </Button>
            <Button
              outline
              capitalize
              onPress={change.cancel}
              style={styles.buttonBg}
              accessibilityID={TEST_IDS.PROFILE_BUTTON_PASSWORD_CHANGE_CANCEL}
              clickEvent={CLICK_EVENTS.CHANGE_PWD_CANCEL}
            >
              {labels?.ctaCancelLabel || t('Cancel')}
            </Button>
          </View>
        </FormPanel>
      </Screen>
      <Modal name={success} isVisible={change.isChanged} onClose={change.closeCard} onDismiss={change.leave}>
        <SuccessCard title={success} onPressClose={change.closeCard} />
      </Modal>
    </>
  );
}
