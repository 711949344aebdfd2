import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import {
  GET_DASHBOARD_ATTACH_ACTIVATE_SIM,
  GET_DASHBOARD_SIM_REGISTER_ALERT,
} from '@/common/constants/contentTypes';
import { FR, GB } from '@/common/constants/countries';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { formatPhoneNumberByCountry } from '@/common/format/phoneNumbers';
import type { RootState } from '@/common/store/stateAccess';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { Button } from '@/components/buttons/Button';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { LegalRegistrationPopup } from '@/components/popups/LegalRegistrationPopup';
import { useSimCountry, useSimSwitchTexts } from '@/components/sims/simFacts';
import { TEST_IDS } from '@/components/testIds';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { goHome, moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { buildValues } from '@/platform/buildValues';
import { ActivateSimModal } from '../attach/ActivateSimModal';
import { AttachSimModal, type AttachSimModalProps } from '../attach/AttachSimModal';
import { askForAttachCode, openActivationPage, requestAttachCode } from '../attach/attachCode';

const displayed = (number: string, country: string | undefined) =>
  country === GB || country === FR
    ? validateCountryCode(number, country)
    : formatPhoneNumberByCountry(number, country);

/** The button that links a further number, with its pop-ups. Their texts are those of the dashboard's page. */
export function AttachSim({ label, navigation }: { label?: string; navigation: Navigation }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { country } = useSimCountry();
  const blocks = useSelector(({ aemOffers }: RootState) => aemOffers.roVeririDashboard.data);
  const registration = useSelector(({ oldReducer }: RootState) => oldReducer.isLegalRegistered);
  const { afterClosing, onDismiss } = useAfterClosing();
  const [popUp, setPopUp] = useState<'register' | 'attach' | 'activate'>();
  const [number, setNumber] = useState('');
  const cards = blocks?.[GET_DASHBOARD_ATTACH_ACTIVATE_SIM];
  const close = () => setPopUp(undefined);

  const register = () => {
    afterClosing(() => moveTo(navigation, 'navigate', ScreenMap.legalRegistrationPersonalDetails));
    close();
  };
  const browse = () => {
    close();
    dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
    goHome(navigation);
  };

  return (
    <>
      <Button
        capitalize
        accessibilityID={TEST_IDS.MANAGESIM_BUTTON_ATTACHSIM}
        clickEvent={CLICK_EVENTS.SHOW_ATTACH_SIM_POPUP}
        onPress={() => setPopUp(country === FR && !registration?.isLegalRegistered ? 'register' : 'attach')}
      >
        {label || t('attachNewSim')}
      </Button>
      <LegalRegistrationPopup
        isVisible={popUp === 'register'}
        aemDashboardSIMRegisterAlert={blocks?.[GET_DASHBOARD_SIM_REGISTER_ALERT]}
        onPressClose={close}
        onPressNavigationButton={register}
        onDismiss={onDismiss}
      />
      {popUp === 'attach' && (
        <NumberEntry
          aemContent={cards?.attachSimModal}
          onPressCancel={close}
          onPressBrowseContinue={browse}
          onCodeSent={(entered, text) => {
            close();
            askForAttachCode(navigation, entered, text);
          }}
          onNotActive={(entered) => {
            setNumber(entered);
            setPopUp('activate');
          }}
        />
      )}
      {popUp === 'activate' && (
        <ActivateSimModal
          mobileNumber={displayed(number, country)}
          aemContent={cards?.activateSimModal}
          onPressEdit={() => setPopUp('attach')}
          onPressCancel={close}
          onPressActivate={() => {
            close();
            void openActivationPage(buildValues.simActivationUrl);
          }}
        />
      )}
    </>
  );
}

interface NumberEntryProps
  extends Pick<AttachSimModalProps, 'aemContent' | 'onPressCancel' | 'onPressBrowseContinue'> {
  onCodeSent(number: string, text: string): void;
  onNotActive(number: string): void;
}

/** The card with its request. Closing it drops the answer that is still on its way. */
function NumberEntry({ onCodeSent, onNotActive, ...card }: NumberEntryProps) {
  const switcher = useSimSwitchTexts();
  const [error, setError] = useState('');
  /** The number whose code is being sent. */
  const [asked, setAsked] = useState<string>();

  useEffect(() => {
    if (!asked) return;
    let isWanted = true;
    void requestAttachCode(asked, card.aemContent).then(({ outcome, text }) => {
      if (!isWanted) return;
      setAsked(undefined);
      if (outcome === 'sent') onCodeSent(asked, text);
      else if (outcome === 'notActive') onNotActive(asked);
      else setError(text);
    });
    return () => {
      isWanted = false;
    };
  }, [asked]);

  return (
    <AttachSimModal
      {...card}
      aemSimSwitch={switcher}
      isSending={Boolean(asked)}
      showErrorText={error}
      resetError={() => setError('')}
      onPressContinue={setAsked}
    />
  );
}
