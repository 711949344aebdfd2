import { useState } from 'react';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { Button } from '@/components/buttons/Button';
import { InputField } from '@/components/inputs/InputField';
import { TEST_IDS } from '@/components/testIds';
import { Theme } from '@/theme/palette';
import { ANDROID_GROUP, type BiometricInputs, getBiometricAuthText } from './BiometricParts';
import { styles } from './success/successCardStyles';

const passwordLabel = {
  fontFamily: FontsManager('700', FontFamily.Roboto),
  color: Theme.monochromeColors.black,
};

/** The password stays here, and goes to the caller with the press of the button. */
export function PasswordEntry(inputs: BiometricInputs) {
  const { aemContent, errMsgPassword = '', setErrMsgPassword, onBiometricEnablePress } = inputs;
  const [password, setPassword] = useState('');
  const placeholders = { ...inputs, biometricType: ANDROID_GROUP };
  return (
    <>
      <InputField
        accessibilityID={TEST_IDS.USERLOGIN_TEXTINPUT_PASSWORD}
        title={getBiometricAuthText(inputs, 'Enabled', 'biometricAuthPasswordLabel')}
        titleTextStyle={passwordLabel}
        viewContainerStyle={styles.password}
        hint={getBiometricAuthText(placeholders, 'Enabled', 'biometricAuthPasswordPlaceHolder')}
        maxLength={256}
        secureTextEntry
        showPwdIcon
        editable
        value={password}
        errorText={errMsgPassword}
        onChangeText={(text: string) => {
          setPassword(text);
          setErrMsgPassword?.('');
        }}
        onEndEditing={() => setErrMsgPassword?.('')}
      />
      <Button
        disabled={Boolean(errMsgPassword) || !password || inputs.isCheckingPassword}
        onPress={() => onBiometricEnablePress?.(password)}
        style={styles.button}
      >
        {aemContent?.confirmLabel || 'Confirm'}
      </Button>
    </>
  );
}
