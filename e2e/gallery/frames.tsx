import { type ReactNode, useState } from 'react';
import { Config } from '@/common/config/config';
import { setAEMURL } from '@/common/config/countrySettings';
import { changeLanguage } from '@/common/locales/language';
import { Button } from '@/components/buttons/Button';
import { iconMapping } from '@/components/icons/iconMapping';
import { InputField } from '@/components/inputs/InputField';
import { Dialog } from '@/components/modal/Dialog';
import { Sheet } from '@/components/modal/Sheet';
import { Body } from '@/components/text/Body';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import { store } from '@/store';
import { showGallery } from './gallery';

const query = new URLSearchParams(window.location.search);
Config.countryCode = query.get('country') ?? 'GB';
setAEMURL(Config.countryCode);
changeLanguage(query.get('language')).then(() => store.dispatch(fetchConfigContentRequest()));

type Draw = (frame: { isVisible: boolean; onClose(): void }) => ReactNode;

function Opener({ name, draw }: { name: string; draw: Draw }) {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <Button onPress={() => setVisible(true)}>{name}</Button>
      {draw({ isVisible, onClose: () => setVisible(false) })}
    </>
  );
}

const popUp = (name: string, draw: Draw): [string, () => ReactNode] => [
  name,
  () => <Opener name={name} draw={draw} />,
];

function QuestionAndResult() {
  const [step, setStep] = useState<'asking' | 'done'>();
  const close = () => setStep(undefined);
  return (
    <>
      <Button onPress={() => setStep('asking')}>Question</Button>
      <Dialog
        isVisible={step === 'asking'}
        title="Block this SIM?"
        text="Nobody can call or go online with it until you unblock it."
        onClose={close}
        buttons={
          <>
            <Button onPress={() => setStep('done')}>Block SIM</Button>
            <Button outline onPress={close}>
              Keep it
            </Button>
          </>
        }
      />
      <Dialog
        isVisible={step === 'done'}
        icon={iconMapping.SuccessTick}
        title="Your SIM is blocked"
        text="You can order a new one and keep your number."
        onClose={close}
      />
    </>
  );
}

const terms = Array.from(
  { length: 12 },
  (_, index) =>
    `${index + 1}. Ihr Datenvolumen gilt in der gesamten EU, solange Sie überwiegend zu Hause sind.`,
);

showGallery('Sheet and Dialog', [
  ['One dialog after another', () => <QuestionAndResult />],
  popUp('Form', (frame) => (
    <Sheet
      {...frame}
      title="Name your number"
      ignoresBackdrop
      buttons={<Button onPress={frame.onClose}>Save</Button>}
    >
      <Body>Only you see this name.</Body>
      <InputField title="Name" hint="Work" onChangeText={() => {}} />
    </Sheet>
  )),
  popUp('Long sheet', (frame) => (
    <Sheet
      {...frame}
      title="Bedingungen für die angemessene Nutzung im Ausland"
      buttons={<Button onPress={frame.onClose}>Verstanden</Button>}
    >
      {terms.map((term) => (
        <Body key={term}>{term}</Body>
      ))}
    </Sheet>
  )),
  popUp('Long dialog', (frame) => (
    <Dialog {...frame} title="Nutzungsbedingungen" text={terms.join('\n\n')} />
  )),
]);
