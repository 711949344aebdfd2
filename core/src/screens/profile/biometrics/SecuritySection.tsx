import { StyleSheet, View } from 'react-native';
import { getBiometricAuthText } from '@/components/cards/BiometricParts';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { TVToggleSwitch } from '@/components/choices/TVToggleSwitch';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Modal } from '@/components/modal/Modal';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { useConfigJs } from '@/content/configJs';
import { COLORS } from '@/theme/palette';
import { useProfile } from '../page/ProfileContext';
import { Section } from '../page/Section';
import { type SecurityContent, useBiometricSetting } from './useBiometricSetting';

/** The switch for logging in with a face or a finger, where phone, country and content allow it. */
export function SecuritySection() {
  const { profileContent, biometricEnabled } = useProfile<SecurityContent>();
  const setting = useBiometricSetting();
  const { biometricType, popUp, closePopUp } = setting;
  const texts = profileContent.securitySettings;
  if (!texts || !setting.biometricAllowed) return null;

  const title = texts.title || 'Security Settings';
  const card = { aemContent: profileContent, biometricType, hideIcon: true };
  const textsOf = (mode: 'Enabled' | 'Deactivated') => ({
    title: getBiometricAuthText(card, mode, 'biometricAuthHeading') || title,
    description: getBiometricAuthText(card, mode, 'biometricAuthDescription'),
  });
  const [enable, deactivate] = [textsOf('Enabled'), textsOf('Deactivated')];
  const isFace = biometricType === 'FaceID';

  return (
    <>
      <Section name="security" title={title}>
        <SecurityTab
          isFace={isFace}
          label={(isFace ? texts.faceIDDescription : texts.touchDescription) || title}
          isOn={biometricEnabled}
          onPress={setting.pressSwitch}
        />
      </Section>
      <Modal
        name={enable.title}
        isVisible={popUp === 'enable'}
        onClose={closePopUp}
        onDismiss={setting.onDismiss}
        avoidKeyboard
      >
        <SuccessCard
          {...card}
          {...enable}
          lightMode
          biometricEnableMode
          isCheckingPassword={setting.isCheckingPassword}
          errMsgPassword={setting.biometricPasswordError}
          setErrMsgPassword={setting.setBiometricPasswordError}
          onBiometricEnablePress={setting.registerUserForBiometrics}
          onPressClose={closePopUp}
        />
      </Modal>
      <Modal name={deactivate.title} isVisible={popUp === 'deactivate'} onClose={closePopUp}>
        <SuccessCard
          {...card}
          {...deactivate}
          biometricIcon
          onBiometricKeepPress={closePopUp}
          onBiometricDeactivatePress={setting.switchOff}
        />
      </Modal>
    </>
  );
}

interface SecurityTabProps {
  isFace: boolean;
  label: string;
  isOn: boolean;
  onPress(): void;
}

function SecurityTab({ isFace, label, isOn, onPress }: SecurityTabProps) {
  const icon = useConfigJs(({ dashboardBiometricBanner: icons }) =>
    isFace ? icons?.faceIdIcon : icons?.touchIdIcon,
  );
  return (
    <View style={styles.row}>
      <ImageSvgUri iconUri={icon} svgStyle={styles.icon} imageStyle={styles.icon} />
      <Body style={styles.label}>{label}</Body>
      <TVToggleSwitch
        overrideToggleFlag
        defaultOn={isOn}
        onChangeState={onPress}
        size={8}
        switchColor={COLORS.tuvoraWhite}
        label={label}
        accessibilityID={TEST_IDS.PROFILE_SWITCH_BIOMETRIC}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 32, height: 32 },
  label: { flex: 1 },
});
