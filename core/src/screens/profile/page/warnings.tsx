import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { GET_DASHBOARD_SIM_REGISTER_ALERT } from '@/common/constants/contentTypes';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { ESIMessageCardType } from '@/common/enums/display';
import { UserPlanType } from '@/common/enums/users';
import { inKeychain } from '@/common/storage/stored';
import { activationSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import { daysToRegister } from '@/common/user/daysToRegister';
import { Button } from '@/components/buttons/Button';
import { BiometricNote } from '@/components/cards/BiometricNote';
import { MessageCard } from '@/components/cards/MessageCard';
import { OutlineInfo } from '@/components/cards/OutlineInfo';
import { FormPanel } from '@/components/layout/FormPanel';
import { Body } from '@/components/text/Body';
import { getDynamicValues } from '@/content/contentTexts';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { useBiometrics } from '@/screens/signIn/device/useBiometrics';
import { useProfile } from './ProfileContext';

const { NEW_BIOMETRIC_REGISTRATION_PROFILE } = STORAGE_KEYS;

/** After biometric login was switched on here, until the customer closes it. */
export function BiometricBanner() {
  const { biometricEnabled } = useProfile();
  const [showBiometricBanner, setShown] = useState(false);
  useEffect(() => {
    void inKeychain.read(NEW_BIOMETRIC_REGISTRATION_PROFILE).then((isNew) => setShown(isNew === 'true'));
  }, [biometricEnabled]);
  const close = () => {
    setShown(false);
    void inKeychain.write(NEW_BIOMETRIC_REGISTRATION_PROFILE, 'false');
  };
  return showBiometricBanner && biometricEnabled && <Note onClose={close} />;
}

/** Asks the phone only when it shows: an iPhone without biometrics answers each question with an alert. */
function Note({ onClose }: { onClose(): void }) {
  return <BiometricNote type={useBiometrics().biometricType} onClose={onClose} />;
}

/** The SIM still has to be registered, or the days for that are over. */
export function RegistrationNotice() {
  const { t } = useTranslation();
  const { navigation } = useProfile();
  const isLegalRegistered = useSelector(
    ({ oldReducer }: RootState) => oldReducer.isLegalRegistered?.isLegalRegistered,
  );
  const activationDate = useSelector(activationSnapshot)?.activationDate;
  const texts = useSelector(
    ({ aemOffers }: RootState) => aemOffers.roVeririDashboard.data?.[GET_DASHBOARD_SIM_REGISTER_ALERT],
  );
  if (isLegalRegistered) return null;

  const legalRegistrationDaysLeft = daysToRegister(activationDate);
  const warning = texts?.registerWarningMessage || t('legalRegRegisterWarningMessage');
  return (
    <MessageCard
      cardType={ESIMessageCardType.INFO}
      stickMessage={false}
      messageText={
        legalRegistrationDaysLeft > 0
          ? getDynamicValues(warning, [legalRegistrationDaysLeft])
          : texts?.suspendedWarningMessage || t('legalRegSuspendedWarningMessage')
      }
      onPress={() => moveTo(navigation, 'navigate', ScreenMap.legalRegistrationPersonalDetails)}
      style={styles.flush}
    />
  );
}

/** The details didn't come, so that their rows are empty, or those of a contract lack a name. */
export function MissingDetails({ isFetching }: { isFetching: boolean }) {
  const { t } = useTranslation();
  const { profileRecord, profileContent, callGetConsentsApi } = useProfile();
  const planType = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.planType);
  if (!profileRecord) {
    return (
      !isFetching && (
        <FormPanel>
          <Body role="alert">{t('personalDetailsNotLoaded')}</Body>
          <Button outline onPress={callGetConsentsApi}>
            {t('tryAgain')}
          </Button>
        </FormPanel>
      )
    );
  }
  const { name } = profileRecord;
  const lacksName = [name?.firstName, name?.lastName].some((part) => typeof part !== 'string');
  const text = profileContent.missingPersonalDetailsWarningMsg;
  return planType === UserPlanType.POSTPAID && lacksName && text ? (
    <OutlineInfo text={text} style={styles.flush} />
  ) : null;
}

const styles = StyleSheet.create({ flush: { marginHorizontal: 0, marginTop: 0 } });
