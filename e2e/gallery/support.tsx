import { useState } from 'react';
import { View } from 'react-native';
import { GET_APP_NOTIFICATION_MESSAGE, RAF } from '@/common/constants/contentTypes';
import { Button } from '@/components/buttons/Button';
import { Modal } from '@/components/modal/Modal';
import { useConfigJs } from '@/content/configJs';
import { ScreenMap } from '@/navigation/routes';
import { NotificationBanner } from '@/screens/support/inbox/NotificationBanner';
import { NotificationBannerPopup } from '@/screens/support/inbox/NotificationBannerPopup';
import { ReferAndEarnCard, type ReferAndEarnCardProps } from '@/screens/support/referral/ReferAndEarnCard';
import { SurveyPromptOverlay } from '@/screens/support/survey/SurveyPromptOverlay';
import { type CustomerProps, showCustomerGallery } from './customer';

const link = 'https://friends.tuvora.example/gb/crm-101';
const enrolled = { data: { getCustomerRAF: true } };
const details = { data: { getCustomerRAFDetails: { share: { link, email: link } } } };

function Refer({ page, ...more }: Pick<CustomerProps, 'page'> & Partial<ReferAndEarnCardProps>) {
  const [isIn, setIn] = useState(false);
  return (
    <ReferAndEarnCard
      aemData={page[RAF]}
      getCustomerRaf={isIn ? enrolled : undefined}
      getCustomerRafDetails={details}
      earnNowCTA={() => setIn(true)}
      {...more}
    />
  );
}

function Popups({ page, navigation }: CustomerProps) {
  const [shown, setShown] = useState('');
  const texts = useConfigJs((config) => config.surveyConfigs);
  const close = () => setShown('');
  return (
    <View style={{ padding: 20, gap: 12 }}>
      <Button onPress={() => setShown('permission')}>Permission</Button>
      <Button onPress={() => setShown('refer')}>Refer a friend</Button>
      <Button onPress={() => setShown('survey')}>Survey</Button>
      <Button onPress={() => setShown('thanks')}>Thanks</Button>
      <Modal name="Messages" onClose={close} isVisible={shown === 'permission'} style={{ margin: 0 }}>
        <NotificationBannerPopup
          aemNotificationMessage={page[GET_APP_NOTIFICATION_MESSAGE]}
          onPressClose={close}
        />
      </Modal>
      <Modal isVisible={shown === 'refer'} name="Refer a friend" onClose={close}>
        <Refer page={page} isModal onPressCross={close} containerStyle={{ marginHorizontal: 0 }} />
      </Modal>
      <SurveyPromptOverlay
        navigation={navigation}
        aemSurveyContent={texts}
        showSurveyPrompt={shown === 'survey'}
        showSurveyThankPopup={shown === 'thanks'}
        handleBackPress={close}
        handleNotNow={close}
        handleTakeSurvey={() => setShown('thanks')}
        setShowSurveyThankPopup={close}
      />
    </View>
  );
}

showCustomerGallery('Support', [
  ['Pop-ups', (customer) => <Popups {...customer} />],
  [
    'A message',
    ({ navigation }) => (
      <NotificationBanner
        notificationBannerData={{
          title: 'Your app got faster',
          message: 'See at a glance how much data is left, and top up in two taps.',
          action: { type: 'dashboard' },
        }}
        navigation={navigation}
        handleNotificationBannerClosed={() => {}}
      />
    ),
  ],
  ['Refer a friend', ({ page }) => <Refer page={page} />],
  ['Taking part', ({ page }) => <Refer page={page} getCustomerRaf={enrolled} />],
  ['On its page', ({ page }) => <Refer page={page} screenType={ScreenMap.ReferAndEarnScreen} />],
  [
    'On its page, taking part',
    ({ page }) => <Refer page={page} getCustomerRaf={enrolled} screenType={ScreenMap.ReferAndEarnScreen} />,
  ],
  ['After a purchase', ({ page }) => <Refer page={page} screenType={ScreenMap.PaymentConfirmationScreen} />],
]);
