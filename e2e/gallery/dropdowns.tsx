import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { DropDownSearchList } from '@/components/dropdowns/DropDownSearchList';
import { ListDropDown } from '@/components/dropdowns/ListDropDown';
import { RadioButtonList } from '@/components/dropdowns/RadioButtonList';
import { SimpleDropDown } from '@/components/dropdowns/SimpleDropDown';
import { AccordianComponent } from '@/components/expandable/AccordianComponent';
import { GB, NL } from '@/components/icons/flags';
import { MultiLineTextInput } from '@/components/inputs/MultiLineTextInput';
import { VersionCard } from '@/components/layout/VersionCard';
import { showGallery } from './gallery';

const titles = [{ name: 'Frau' }, { name: 'Herr' }, { name: 'Keine Angabe' }];
const numbers = [
  { name: '07700 900461', nickname: 'Emma' },
  { name: '07700 900462', nickname: 'Tablet' },
];
const countries = [
  { flag: <GB />, displayname: 'United Kingdom', code: 44 },
  { flag: <NL />, displayname: 'Netherlands', code: 31 },
];
const networks = ['Bluewave', 'Nordlicht Mobil', 'Oranje Net', 'Parasol', 'Skyline'].map((name) => ({
  key: name,
  value: name,
  name,
}));
const phones = ['Aster 5', 'Aster 5 Pro', 'Birke X', 'Cedar 12'].map((name) => ({ name, otherName: '2025' }));

const question = (text: string) => () => <Text style={{ fontSize: 16, fontWeight: '600' }}>{text}</Text>;
const apart = (...children: ReactNode[]) => (
  <View style={{ gap: 12 }}>
    {children.map((child, index) => (
      <View key={index} style={{ zIndex: children.length - index }}>
        {child}
      </View>
    ))}
  </View>
);

function Radios() {
  const [value, setValue] = useState('esim');
  return (
    <RadioButtonList
      isHtml
      data={[
        { value: 'esim', label: '<p><b>eSIM</b>: ready in minutes</p>' },
        { value: 'sim', label: '<p>SIM card by post, in two to three working days, free of charge</p>' },
      ]}
      selectedValue={value}
      onSelect={setValue}
      accessibilityIDPrefix="sim-"
    />
  );
}

function Note(props: { errorText?: string; editable?: boolean; start?: string }) {
  const [text, setText] = useState(props.start ?? '');
  return (
    <MultiLineTextInput
      {...props}
      title="What went wrong?"
      placeholder="Tell us"
      value={text}
      onChangeText={setText}
    />
  );
}

showGallery('Choices and lists', [
  [
    'Simple drop-down',
    () =>
      apart(
        <SimpleDropDown
          list={titles}
          placeholderText="Anrede"
          validationReq="Bitte wählen Sie eine Anrede"
          onItemSelected={() => {}}
          accessibilityID="title"
        />,
        <SimpleDropDown
          list={numbers}
          defaultSelectedIndex={0}
          title="Your numbers"
          modalPosition="center"
          onItemSelected={() => {}}
          accessibilityID="number"
        />,
        <SimpleDropDown
          list={countries}
          country
          defaultSelectedIndex={0}
          onItemSelected={() => {}}
          accessibilityID="country"
        />,
        <SimpleDropDown list={titles} defaultSelectedIndex={1} editable={false} onItemSelected={() => {}} />,
      ),
  ],
  [
    'Search list',
    () => (
      <DropDownSearchList
        headerTitleText="Current network"
        headerDescriptionText="Who is your number with today?"
        required
        showHeaderView
        showSearchBar
        renderRightIconInputModel
        originalDataListArray={networks}
        onItemSelected={() => {}}
      />
    ),
  ],
  [
    'List in the page',
    () =>
      apart(
        <ListDropDown
          options={phones}
          isSearchable
          placeHolderText="Phone model"
          onSelect={() => {}}
          accessibilityID="phone"
        />,
        <ListDropDown
          options={phones}
          currentSelectedItem={phones[0]}
          onSelect={() => {}}
          accessibilityID="plain"
        />,
        <ListDropDown options={phones} isDisable placeHolderText="Not yet" onSelect={() => {}} />,
      ),
  ],
  ['Radio list', Radios],
  [
    'Expandable',
    () => (
      <View>
        <AccordianComponent renderHeader={question('How do I keep my number?')} arrows>
          <Text style={{ padding: 24, paddingTop: 0 }}>Ask your network for a code and enter it here.</Text>
        </AccordianComponent>
        <AccordianComponent
          renderHeader={question('Wie lange dauert die Lieferung meiner neuen SIM-Karte?')}
          expended
          iconName="plus/minus"
        >
          <Text style={{ padding: 24, paddingTop: 12 }}>Zwei bis drei Werktage.</Text>
        </AccordianComponent>
        <AccordianComponent renderHeader={question('With a cross')} expended enableCrossIcon hideSeparator>
          <Text style={{ padding: 24, paddingTop: 0 }}>The line is below.</Text>
        </AccordianComponent>
      </View>
    ),
  ],
  [
    'Box for sentences',
    () =>
      apart(
        <Note />,
        <Note start="The shop closed" errorText="Please tell us more" />,
        <Note start="Sent" editable={false} />,
      ),
  ],
  ['Version', () => <VersionCard />],
]);
