import { useState } from 'react';
import { View } from 'react-native';
import { Config } from '@/common/config/config';
import { InfoBox } from '@/components/cards/InfoBox';
import { SuccessCard, type SuccessCardProps } from '@/components/cards/success/SuccessCard';
import { showGallery } from './gallery';

const country = new URLSearchParams(window.location.search).get('country');
if (country) Config.countryCode = country;

const nothing = () => undefined;
const card = (inputs: SuccessCardProps) => () => <SuccessCard {...inputs} />;

const texts = {
  confirmLabel: 'Switch on',
  securitySettings: {
    iosFaceIDEnabled: { biometricAuthPasswordLabel: 'Your password' },
    androidBiometricEnabled: { biometricAuthPasswordPlaceHolder: 'Enter your password' },
    iosFaceIDDeactivated: {
      biometricAuthLaterLabel: 'Keep Face ID',
      biometricAuthContinueLabel: 'Switch off',
    },
  },
};

function EnableBiometrics() {
  const [message, setMessage] = useState('');
  return (
    <SuccessCard
      lightMode
      darkTitle
      hideIcon
      biometricEnableMode
      biometricType="FaceID"
      title="Log in with Face ID"
      description="Enter your password to switch it on."
      aemContent={texts}
      errMsgPassword={message}
      setErrMsgPassword={setMessage}
      onBiometricEnablePress={() => setMessage('This is not your password.')}
      onPressClose={nothing}
    />
  );
}

showGallery('Result cards', [
  [
    'An order that went well',
    card({
      title: 'Thank you for your order',
      description: 'Your SIM is on its way. It reaches you within two working days.',
      info: 'Order number 4711-0815',
      showNavigationButton: true,
      onPressNavigationButton: nothing,
      onPressClose: nothing,
    }),
  ],
  [
    'A failed payment',
    card({
      orderId: 'PAYMENT_UNSUCCESSFUL',
      title: 'Your payment didn’t go through',
      description: 'Nothing was taken from your account.',
      onPressTryAgainButton: nothing,
      showNavigationButton: true,
      onPressNavigationButton: nothing,
      secondaryNavigationButtonTitle: 'Contact us',
      onPressSecondaryNavButton: nothing,
      onPressClose: nothing,
    }),
  ],
  [
    'On white',
    card({
      lightMode: true,
      alertIcon: true,
      hideIcon: true,
      title: 'Ihr Guthaben reicht nicht aus',
      description: 'Laden Sie Ihr Guthaben auf, um den Tarif zu verlängern.',
      showNavigationButton: true,
      navigationButtonTitle: 'Guthaben aufladen',
      onPressNavigationButton: nothing,
      secondaryNavigationButtonTitle: 'Andere Zahlungsart',
      onPressSecondaryNavButton: nothing,
      showCloseButton: true,
      onPressCloseButton: nothing,
      onPressClose: nothing,
    }),
  ],
  [
    'HTML, link and skip',
    card({
      title: 'One more step',
      htmlText: '<p>Read our <a href="/en/help">terms</a> and <b>confirm</b> your number.</p>',
      descriptionTextWithLink: 'No code yet? ',
      linkData: 'Send it again',
      showCloseButton: true,
      showCloseButtonText: 'cancel',
      onPressCloseButton: nothing,
      skipNowText: 'Skip for now',
      onPressskipNowText: nothing,
    }),
  ],
  [
    'Every icon',
    card({
      hardUpdate: true,
      changeEmailSuccess: true,
      changeEmailSuccessInfo: 'We sent a message to your new address. Open its link to confirm it.',
      failureIcon: true,
      alertIcon: true,
      progressIcon: true,
      biometricIcon: true,
      title: 'Icons',
      info: 'An info text',
      showClose: true,
    }),
  ],
  ['Switches biometric sign-in on', EnableBiometrics],
  [
    'Switches it off',
    card({
      biometricIcon: true,
      biometricType: 'FaceID',
      hideIcon: true,
      title: 'Log in without Face ID?',
      aemContent: texts,
      onBiometricKeepPress: nothing,
      onBiometricDeactivatePress: nothing,
    }),
  ],
  [
    'Notes',
    () => (
      <View style={{ gap: 12 }}>
        <InfoBox>Your card is charged when the order leaves our warehouse.</InfoBox>
        <InfoBox outlineIcon>With an outlined icon.</InfoBox>
      </View>
    ),
  ],
]);
