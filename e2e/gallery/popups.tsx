import { type ReactNode, useState } from 'react';
import { Config } from '@/common/config/config';
import { setAEMURL } from '@/common/config/countrySettings';
import { changeLanguage } from '@/common/locales/language';
import { Button } from '@/components/buttons/Button';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { ConfirmCancelPopUpModal } from '@/components/popups/ConfirmCancelPopUpModal';
import { CountriesDisplayPopup } from '@/components/popups/CountriesDisplayPopup';
import { GeneralPopUp } from '@/components/popups/GeneralPopUp';
import { LegalRegistrationPopup } from '@/components/popups/LegalRegistrationPopup';
import { PlanPopup } from '@/components/popups/PlanPopup';
import { WebViewModal } from '@/components/popups/WebViewModal';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import { store } from '@/store';
import { showGallery } from './gallery';

const query = new URLSearchParams(window.location.search);
Config.countryCode = query.get('country') ?? 'GB';
setAEMURL(Config.countryCode);
changeLanguage(query.get('language')).then(() => store.dispatch(fetchConfigContentRequest()));

type Draw = (isOpen: boolean, close: () => void) => ReactNode;

/** A button that opens the pop-up of its name. */
function Opener({ name, draw }: { name: string; draw: Draw }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button onPress={() => setOpen(true)}>{name}</Button>
      {draw(isOpen, () => setOpen(false))}
    </>
  );
}

const popup = (name: string, draw: Draw): [string, () => ReactNode] => [
  name,
  () => <Opener name={name} draw={draw} />,
];

const countryList = ['Spain', 'Austria', 'Czechia', 'Italy', 'Portugal'].map((countryName, index) => ({
  countryName,
  countryCode: ['ES', 'AT', 'CZ', 'IT', 'PT'][index],
  countryFlag: `/content/dam/tuvora/flags/${['ES', 'AT', 'CZ', 'IT', 'PT'][index]}.png`,
}));

const plans = [
  {
    id: '1',
    dataText: '20 GB',
    amount: 12,
    days: '/ month',
    list: ['Unlimited calls and texts', '5G at no extra cost'],
  },
  {
    id: '2',
    dataText: 'Unlimited everything, everywhere',
    amount: '24.50',
    days: '/ month',
    list: ['Calls to 44 countries'],
  },
  { id: '3', dataText: '5 GB', list: ['For a weekend'] },
];

showGallery('Pop-ups', [
  popup('Plans', (isVisible, close) => (
    <PlanPopup isVisible={isVisible} onClose={close} plans={plans} onPlanSelected={close} />
  )),
  popup('Result', (isVisible, close) => (
    <PlanPopup content name="Your plan has changed" isVisible={isVisible} onClose={close}>
      <SuccessCard
        title="Your plan has changed"
        showNavigationButton
        onPressNavigationButton={close}
        onPressClose={close}
      />
    </PlanPopup>
  )),
  popup('Registration', (isVisible, close) => (
    <LegalRegistrationPopup isVisible={isVisible} onPressClose={close} onPressNavigationButton={close} />
  )),
  popup('Question', (isVisible, close) => (
    <ConfirmCancelPopUpModal
      isVisible={isVisible}
      onClose={close}
      onConfirm={close}
      onCancel={close}
      title="Switch off your add-on?"
      description="You keep its data until 3 March."
      isCheckBox
      consentText="I know that what is left of my data is lost with the add-on."
    />
  )),
  popup('Question in HTML', (isVisible, close) => (
    <ConfirmCancelPopUpModal
      isVisible={isVisible}
      onClose={close}
      onConfirm={close}
      hideCancel
      hideIcon
      title="Ihre Rechnung ist überfällig"
      isHtmlTextDescription
      description="<p>Bitte zahlen Sie <b>24,99 €</b> bis zum 3. März.</p><p><a href='/de/hilfe'>Hilfe zur Rechnung</a></p>"
      confirmTitle="jetzt bezahlen"
    />
  )),
  popup('Question in a sheet', (isVisible, close) => (
    <ConfirmCancelPopUpModal
      enableBrfModal
      isVisible={isVisible}
      onClose={close}
      onConfirm={close}
      onCancel={close}
      title="Block this SIM?"
      description="<p>Nobody can use it until you <b>unblock</b> it.</p>"
      confirmTitle="Block SIM"
      cancelTitle="Keep it"
    />
  )),
  popup('Explanation', (isVisible, close) => (
    <GeneralPopUp
      Visible={isVisible}
      onClose={close}
      heading="Your usage as a file"
      Description="<p>The file lists every call, text and connection of the last <b>six months</b>.</p>"
      SubmitButtonText="download"
      CancelButtonText="close"
      onPressContinue={close}
    />
  )),
  popup('Countries', (visible, close) => (
    <CountriesDisplayPopup visible={visible} onClose={close} countryList={countryList} />
  )),
  popup('Web page', (isVisible, close) => (
    <WebViewModal defaultVisible={isVisible} onPressClose={close} uri="/services/pages/gb/en/help.html" />
  )),
]);
