import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { iconMapping } from '@/components/icons/iconMapping';
import { InputField } from '@/components/inputs/InputField';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import { store } from '@/store';
import { showGallery } from './gallery';

type FieldProps = Partial<ComponentProps<typeof InputField>>;

function Field({ value: start = '', ...props }: FieldProps) {
  const [value, setValue] = useState(start);
  return <InputField editable {...props} value={value} onChangeText={setValue} />;
}

const fields =
  (...list: FieldProps[]) =>
  () => (
    <View style={{ gap: 16 }}>
      {list.map((props) => (
        <Field key={`${props.title}${props.hint}${props.errorText}`} {...props} />
      ))}
    </View>
  );

// The rules for passwords come with the content.
store.dispatch(fetchConfigContentRequest({}));

showGallery('Text fields', [
  [
    'Sign-in',
    fields(
      {
        title: 'Email',
        hint: 'name@example.com',
        keyboardType: 'email-address',
        autoComplete: 'email',
        accessibilityID: 'email',
      },
      { title: 'Password', secureTextEntry: true, showPwdIcon: true, accessibilityID: 'password' },
    ),
  ],
  [
    'Filled, failed, disabled',
    fields(
      { title: 'First name', value: 'Emma', required: true },
      {
        title: 'Postcode',
        value: 'X',
        errorText: 'Bitte geben Sie eine gültige Postleitzahl mit fünf Ziffern ein',
      },
      { title: 'Customer number', value: '8201 4417', editable: false },
      { title: 'Town', value: 'Köln', showEditButton: true },
    ),
  ],
  [
    'Heading, description, info, counter, icons',
    fields(
      {
        headingText: 'Your address',
        title: 'Street and house number',
        required: true,
        description: 'Where we send the SIM card.',
        onInfoPress: () => {},
        hint: 'Search',
        renderLeftIcon: iconMapping.InputSearchIcon,
        renderRightIcon: iconMapping.downArrow,
      },
      { title: 'Note', value: 'Ring twice', maxLength: 40, showTextLengthCounter: true },
      {
        title: 'Password with words',
        value: 'secret',
        secureTextEntry: true,
        showLabel: 'show',
        hideLabel: 'hide',
      },
    ),
  ],
  [
    'New password',
    fields(
      {
        title: 'New password',
        value: 'abc',
        secureTextEntry: true,
        showPwdIcon: true,
        showPasswordValidation: true,
        accessibilityID: 'new',
      },
      {
        title: 'Repeat it',
        secureTextEntry: true,
        showPwdIcon: true,
        showPasswordValidation: true,
        isConfirmPassword: true,
      },
    ),
  ],
]);
