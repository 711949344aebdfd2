import { useState } from 'react';
import { Text, View } from 'react-native';
import { Switch } from '@/components/choices/Switch';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { TVToggleSwitch, type TVToggleSwitchProps } from '@/components/choices/TVToggleSwitch';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { ShowMoreText } from '@/components/rows/ShowMoreText';
import { showGallery } from './gallery';

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 24, alignItems: 'center' } as const;
const nothing = () => {};

const terms =
  '<p>Ich habe die <a href="/de/agb.html">Allgemeinen Geschäftsbedingungen</a> gelesen und stimme ihnen zu.</p>';

function Reporting() {
  const [said, setSaid] = useState('nothing yet');
  return (
    <View>
      <TVCheckBox onCheckChanged={(isChecked) => setSaid(String(isChecked))} isHtml accessibilityID="terms">
        <HTMLTextComponent text={terms} />
      </TVCheckBox>
      <Text>reported: {said}</Text>
    </View>
  );
}

const switches: Partial<TVToggleSwitchProps>[] = [
  {},
  { defaultOn: true },
  { defaultOn: true, size: 10 },
  { size: 10 },
  { disabled: true },
  { disabled: true, disabledOn: true, defaultOn: true },
  { defaultOn: true, color: '#00A6EB', switchColor: '#fff', size: 10 },
  { defaultOn: true, color: '#fff', switchColor: '#FF3182', borderColor: '#FF3182', borderWidth: 1 },
];

const Driven = () => {
  const [isOn, setOn] = useState(true);
  return <Switch value={isOn} onValueChange={setOn} testId="driven" />;
};

showGallery('Choices', [
  [
    'Check boxes',
    () => (
      <View>
        <TVCheckBox onCheckChanged={nothing}>Send me offers by e-mail</TVCheckBox>
        <TVCheckBox onCheckChanged={nothing} defaultChecked>
          Ich möchte über Angebote und Neuigkeiten per E-Mail, SMS und Telefon informiert werden
        </TVCheckBox>
        <TVCheckBox onCheckChanged={nothing} defaultChecked disabled fillColor="#3D4998">
          Disabled
        </TVCheckBox>
        <Reporting />
        <TVCheckBox onCheckChanged={nothing} isHtml accessibilityID="consent">
          <ShowMoreText numberOfLines={2}>
            Ich willige ein, dass Tuvora mich über eigene ähnliche Produkte und Dienste per E-Mail, SMS und
            Telefon informiert und dafür meine Bestands- und Verkehrsdaten nutzt. Diese Einwilligung kann ich
            jederzeit mit Wirkung für die Zukunft widerrufen.
          </ShowMoreText>
        </TVCheckBox>
      </View>
    ),
  ],
  [
    'Switches',
    () => (
      <View style={row}>
        {switches.map((inputs, index) => (
          <TVToggleSwitch key={index} onChangeState={nothing} {...inputs} />
        ))}
      </View>
    ),
  ],
  [
    'Switches of the refreshed look',
    () => (
      <View style={row}>
        <Driven />
        <Switch />
        <Switch value disabled />
      </View>
    ),
  ],
]);
