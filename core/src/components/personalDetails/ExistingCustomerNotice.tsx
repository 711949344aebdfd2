import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { testIDForContainer } from '@/common/screen/testIds';
import type { RootState } from '@/common/store/stateAccess';
import { Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';

interface ExistingCustomerNoticeProps {
  text?: string;
  navigation?: Navigation;
}

/** Says that an e-mail has an account, and offers to sign in with it. The order of a free SIM doesn't offer that. */
export function ExistingCustomerNotice({ text, navigation = navigationRef }: ExistingCustomerNoticeProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const offersLogin = useSelector(
    ({ oldReducer }: RootState) => oldReducer.currentFlow !== LoginFlowIdentifier.FREE_SIM,
  );
  const logIn = () => {
    dispatch(updateCurrentFlow(LoginFlowIdentifier.FREE_SIM));
    moveTo(navigation, 'navigate', ScreenMap.LoginScreen);
  };

  return (
    <View style={styles.notice}>
      <View
        {...testIDForContainer(
          `${TEST_IDS.PERSONALDETAILSFORM_LABEL_TITLE}-${TEST_IDS.ICON_TRIANGLE_ERROR_YELLOW}`,
        )}
        importantForAccessibility="no"
      >
        {iconMapping.iconTriangleErrorYellow}
      </View>
      <View testID={TEST_IDS.PERSONALDETAILSFORM_LABEL_REGISTERERRORMSG} style={styles.words}>
        <Body
          role="alert"
          size="small"
          testID={
            offersLogin
              ? TEST_IDS.PERSONALDETAILSFORM_LABEL_EXISTINGUSERMSG
              : TEST_IDS.PERSONALDETAILSFORM_LABEL_EXISTINGUSERERRORMSG
          }
        >
          {text || t('emailHasAccount')}
        </Body>
        {offersLogin && (
          <Touchable role="link" onPress={logIn} style={styles.link}>
            <Body
              bold
              tone="link"
              style={styles.underlined}
              testID={TEST_IDS.PERSONALDETAILSFORM_LABEL_LOGIN}
            >
              {t('loginLink')}
            </Body>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  words: { flex: 1, gap: 8 },
  underlined: { textDecorationLine: 'underline' },
  link: { alignSelf: 'flex-start' },
});
