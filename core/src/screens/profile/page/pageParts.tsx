import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SurveyFlow } from '@/common/enums/journeys';
import { TextLink } from '@/components/buttons/TextLink';
import { InfoBoxTitleCard } from '@/components/cards/InfoBoxTitleCard';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { SurveyPromptOverlay } from '@/screens/support/survey/SurveyPromptOverlay';
import { useSurveyPrompt } from '@/screens/support/survey/useSurveyPrompt';
import { useCustomer } from '@/state/user/useCustomer';
import { useProfile } from './ProfileContext';

export function Introduction() {
  const { t } = useTranslation();
  const { navigation, profileContent, isPostpaidMultiMsisdnEnabled } = useProfile();
  const { heading, description, informationText } = profileContent;
  return (
    <FormPanel style={styles.introduction}>
      <Heading level={1} testID={TEST_IDS.USERPROFILE_LABEL_PERSONALTEXT}>
        {heading || t('personalDetails')}
      </Heading>
      <Body testID={TEST_IDS.USERPROFILE_LABEL_MANAGEPERSONAL}>{description || t('managePersonal')}</Body>
      {isPostpaidMultiMsisdnEnabled && informationText ? (
        <InfoBoxTitleCard
          description={informationText}
          navigation={navigation}
          containerStyle={styles.note}
        />
      ) : null}
    </FormPanel>
  );
}

/** The ways to leave: deleting the account, and ending the plan or the contract. */
export function AccountLinks() {
  const { navigation, profileContent: content } = useProfile();
  const isPrepaidCustomer = useCustomer(({ isPrepaid }) => isPrepaid);
  const [label, url] = isPrepaidCustomer
    ? [content.cancelYourPrePaidContract, content.linkToCancelPrepaidContract]
    : [content.cancelYourPospaidContract, content.linkToCancelPostpaidContract];
  const deleteAccount = () =>
    moveTo(navigation, 'navigate', ScreenMap.DeleteYourAccount, { url: content.deleteAccountLink });
  return (
    <View style={styles.links}>
      <TextLink onPress={deleteAccount}>{content.deleteAccountLabel || 'Delete Your Account'}</TextLink>
      {label && url ? (
        <TextLink onPress={() => moveTo(navigation, 'navigate', ScreenMap.DynamicFormScreen, { url })}>
          {label}
        </TextLink>
      ) : null}
    </View>
  );
}

export function Survey() {
  const { navigation } = useProfile();
  const survey = useSurveyPrompt({ flow: SurveyFlow.AppPersonalDetails, navigation });
  return <SurveyPromptOverlay {...survey} />;
}

const styles = StyleSheet.create({
  introduction: { gap: 4 },
  note: { marginHorizontal: 0, marginTop: 8, padding: 0 },
  links: { alignItems: 'flex-start', paddingHorizontal: 16 },
});
