import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LoginFlowIdentifier, ScreenIdentifierEnum } from '@/common/enums/journeys';
import type { RootState } from '@/common/store/stateAccess';
import { userHasAttachedMsisd } from '@/common/user/userState';
import { Button } from '@/components/buttons/Button';
import { iconMapping } from '@/components/icons/iconMapping';
import { Screen } from '@/components/layout/Screen';
import { ListItemComponentV2 } from '@/components/rows/ListItemComponentV2';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { Theme } from '@/theme/palette';
import { keepCookieChoice, leaveForDashboard } from './legal/cookieChoice';

const purposes = [
  { title: 'Make the app work and provide a personalised experience', icon: iconMapping.DeviceIcon },
  { title: 'Improve performance', icon: iconMapping.SmilyIcon },
  { title: 'Personalise content and marketing outside the Tuvora app', icon: iconMapping.SettingIcon },
];

/** Says what the app uses the phone's data for. The customer allows all of it, or goes on to choose. */
export function CustomiseUi({ navigation }: ScreenProps<'CustomiseUiScreen'>) {
  const { t } = useTranslation();
  const isOrderingContract = useSelector(
    ({ oldReducer }: RootState) => oldReducer.currentFlow === LoginFlowIdentifier.POSTPAID,
  );
  const allowAll = () => {
    keepCookieChoice({ Perfomance: true, Personalisation: true });
    if (!isOrderingContract) leaveForDashboard(navigation);
    else if (userHasAttachedMsisd()) moveTo(navigation, 'reset', ScreenMap.FilledPersonalDetailsScreen);
    else {
      moveTo(navigation, 'reset', ScreenMap.PostPaidPersonalDetailsScreen, {
        screenIdentifier: ScreenIdentifierEnum.PERSONAL_DETAILS_FORM,
      });
    }
  };

  return (
    <Screen title={null} header={{ hideMenuBack: true }}>
      <View style={styles.head}>
        {iconMapping.WelcomeIcon}
        <Heading level={1}>{t('Welcome')}</Heading>
        <Body>To give you the best experience we use data from your device to:</Body>
      </View>
      <ListItemComponentV2 list={purposes} color={Theme.primaryColors.darkChambray} style={styles.purpose} />
      <View style={styles.answers}>
        <Button
          outline
          accessibilityID={TEST_IDS.CUSTOMISE_BUTTON_CUSTOMISE}
          clickEvent={ScreenMap.CookiesUiScreen}
          onPress={() => moveTo(navigation, 'reset', ScreenMap.CookiesUiScreen)}
        >
          {t('Customise')}
        </Button>
        <Body size="tiny" tone="muted" style={styles.centred}>
          By clicking “Allow all”, you consent to Tuvora’s use of these technologies on the device. You can
          set your preferences.
        </Body>
        <Button
          accessibilityID={TEST_IDS.CUSTOMISE_BUTTON_ALLOWALL}
          clickEvent={
            isOrderingContract
              ? ScreenMap.FilledPersonalDetailsScreen
              : ScreenMap.PostPaidPersonalDetailsScreen
          }
          onPress={allowAll}
        >
          {t('allowAll')}
        </Button>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { gap: 12, marginTop: 20 },
  purpose: { alignItems: 'center', gap: 8, marginTop: 0, marginBottom: 0 },
  answers: { gap: 16, marginTop: 'auto' },
  centred: { textAlign: 'center' },
});
