import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { userHasAttachedMsisd } from '@/common/user/userState';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { Modal } from '@/components/modal/Modal';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { DunningClosablePopup } from '@/components/sims/DunningClosablePopup';
import { MultiMsisdnSelectComponent } from '@/components/sims/MultiMsisdnSelectComponent';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { Theme } from '@/theme/palette';
import { useProfile } from '../page/ProfileContext';
import { SaveAndCancel } from '../page/SaveAndCancel';
import { Section } from '../page/Section';
import { ConsentManagmentTab } from './ConsentManagmentTab';
import type { ConsentContent } from './consentLayout';
import { useConsents } from './useConsents';

/** By which ways the customer may be told of offers. An account without a number isn't asked. */
export function ConsentsSection() {
  const { t } = useTranslation();
  const { navigation, profileContent: texts, profileRecord, isLoading } = useProfile<ConsentContent>();
  const hasNumber = useSelector(() => userHasAttachedMsisd());
  const consents = useConsents();
  const { selectedMsisdn, closePopUp } = consents;
  const { afterClosing, onDismiss } = useAfterClosing();
  const { simStatusTitle, contractStatusLabels } = texts;
  const title = texts.sectionConsentHeading || t('consentManagement');

  const openOrders = () => {
    afterClosing(() => moveTo(navigation, 'navigate', ScreenMap.OrderHistoryScreen, { selectedMsisdn }));
    closePopUp();
  };

  if (!hasNumber) return null;
  return (
    <>
      <Section name="consents" title={title} onTabPress={consents.onTabPress}>
        {selectedMsisdn && simStatusTitle && contractStatusLabels ? (
          <View style={styles.picker}>
            <MultiMsisdnSelectComponent
              multiMsisdnData={consents.numbers}
              selectedMsisdn={selectedMsisdn}
              onRefreshMsisdn={({ msisdn }) => consents.selectNumber(msisdn)}
              hideListStatus
              aemContent={{ simName: simStatusTitle, contractStatusLabels }}
            />
          </View>
        ) : null}
        {/* Empty boxes would say that nothing was allowed. */}
        {profileRecord ? (
          <ConsentManagmentTab groups={consents.groups} onChange={consents.change} />
        ) : (
          !isLoading && <Body tone="error">{t('somethingWentWrongPleaseTryAgain')}</Body>
        )}
        {consents.buttonsEnabled && (
          <SaveAndCancel
            save={{
              label: texts.frmFields?.ctaButtonLabel,
              onPress: consents.callApiUpdateMarketPreferences,
              disabled: isLoading,
              accessibilityID: TEST_IDS.PROFILE_BUTTON_PREFERENCES_SAVE,
              clickEvent: CLICK_EVENTS.UPDATE_MARKETING_PREFERENCES,
            }}
            cancel={{
              label: texts.frmFields?.ctaCancelLabel,
              onPress: consents.cancel,
              accessibilityID: TEST_IDS.PROFILE_BUTTON_PREFERENCES_CANCEL,
              clickEvent: CLICK_EVENTS.UPDATE_MARKETING_PREFERENCES_CLOSE,
            }}
          />
        )}
      </Section>
      <Modal name={title} isVisible={consents.popUp === 'moreBenefits'} onClose={closePopUp}>
        <SuccessCard
          lightMode
          hideIcon
          htmlText={texts.moreBenefitsDescription || t('consentDesc')}
          showNavigationButton
          navigationButtonTitle={texts.marketingPreferencesNowLabel || t('Continue')}
          onPressNavigationButton={consents.toggleSection}
          showCloseButton
          showCloseButtonText={texts.maybeLaterLabel || t('laterNowButtonText')}
          onPressCloseButton={closePopUp}
          onPressClose={closePopUp}
        />
      </Modal>
      <DunningClosablePopup
        isVisible={consents.popUp === 'dunning'}
        onConfirm={openOrders}
        onCancel={closePopUp}
        onClose={closePopUp}
        onDismiss={onDismiss}
      />
    </>
  );
}

const styles = StyleSheet.create({
  picker: { borderWidth: 1, borderRadius: 12, borderColor: Theme.monochromeColors.grey3 },
});
