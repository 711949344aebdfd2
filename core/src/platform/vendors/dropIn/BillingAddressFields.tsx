import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Fields, FormProps } from './form';
import type { AddressForm, AddressSuggestion, BillingAddress } from './types';

export const noAddress = { search: '', houseNumberOrName: '', street: '', city: '', postalCode: '' };

interface BillingAddressFieldsProps extends Pick<FormProps, 'configuration' | 'look' | 'say'> {
  field: Fields<keyof typeof noAddress>['field'];
  /** The search has given way to the lines of the address. */
  showsLines: boolean;
  onAddress(address: BillingAddress): void;
}

/** The address of a card: found by a search, or written by hand. */
export function BillingAddressFields(props: BillingAddressFieldsProps) {
  const { configuration, look, say, field, showsLines, onAddress } = props;
  const { Field, Link, Option, Words } = look;
  const [suggestions, setSuggestions] = useState<AddressSuggestion[]>([]);
  const form: AddressForm = { update: setSuggestions, confirm: ({ address = {} }) => onAddress(address) };

  if (showsLines) {
    return (
      <>
        <Words kind="heading">{say('billingAddress')}</Words>
        <Field {...field('houseNumberOrName')} title={say('houseNumberOrName')} autoCapitalize="words" />
        <Field {...field('street')} title={say('street')} autoCapitalize="words" />
        <View style={pair.row}>
          <View style={pair.half}>
            <Field {...field('city')} title={say('city')} autoCapitalize="words" />
          </View>
          <View style={pair.half}>
            <Field {...field('postalCode')} title={say('postalCode')} autoCapitalize="characters" />
          </View>
        </View>
      </>
    );
  }

  const search = field('search');
  const lookUp = (text: string) => {
    // The field repeats its text when it is left.
    if (text !== search.value) configuration.card.onAddressLookup(text, form);
    search.onChangeText(text);
  };
  return (
    <>
      <Field
        {...search}
        title={say('billingAddress')}
        hint={say('searchHint')}
        onChangeText={lookUp}
        // A press on a suggestion leaves the field, which is no fault.
        onEndEditing={undefined}
      />
      {suggestions.map((suggestion) => (
        <Option
          key={suggestion.id}
          label={suggestion.address.street ?? ''}
          onPress={() => configuration.card.onAddressSelected(suggestion, form)}
        />
      ))}
      <Link label={say('enterAddress')} onPress={() => onAddress({})} />
    </>
  );
}

/** Two short fields side by side. */
export const pair = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, half: { flex: 1 } });
