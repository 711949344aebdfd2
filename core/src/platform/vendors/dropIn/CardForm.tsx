/*
 * Draws the card form and hands what was entered to `submit` once each field that is asked for
 * will do. `useFields` keeps the typed texts, tidied by the helpers from `numbers`, and runs the
 * judging function on every render, so the faults follow the newest values. The address has two
 * stages: a search first, then four lines that `takeAddress` fills and opens for editing. A press
 * on the button runs `pay`, which stops at a fault or builds the payment data.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BillingAddressFields, noAddress, pair } from './BillingAddressFields';
import { type FormProps, useFields } from './form';
import { cardOf, digitsOf, groupCardNumber, groupExpiry, isCardNumber, readExpiry } from './numbers';
import type { BillingAddress } from './types';

/**
 * The order of the keys counts: `judgeAll` puts the cursor in the first faulty field by this
 * order, so it has to match the form from top to bottom.
 */
const atStart = { number: '', expiry: '', cvc: '', holderName: '', ...noAddress };

export function CardForm({ method, configuration, look, say, frame, submit }: FormProps) {
  const { Field, Frame, Tick } = look;
  const { supported, hideCvc, holderNameRequired, showStorePaymentField } = configuration.card;
  const asksAddress = configuration.card.addressVisibility === 'lookup';
  const [showsLines, setShowsLines] = useState(false);
  const [storePaymentMethod, setStored] = useState(false);

  // A field that isn't drawn must give no fault here, or `judgeAll` would hold the payment back
  // with nothing to see. Hence the conditions on `hideCvc`, `asksAddress` and `showsLines`.
  const { values, field, fill, judgeAll } = useFields(atStart, (entered) => {
    // Without a known beginning the brand becomes '', so a number of 14 digits that passes
    // `isCardNumber` still ends as `unsupportedCard`.
    const { brand = '', codeLength } = cardOf(entered.number);
    const expiry = readExpiry(entered.expiry);
    const lacks = (text: string) => !text.trim() && say('required');
    return {
      number:
        lacks(entered.number) ||
        (!isCardNumber(entered.number) && say('badCardNumber')) ||
        (!supported.includes(brand) && say('unsupportedCard')),
      expiry: expiry ? expiry.isOver && say('expired') : say('badExpiry'),
      cvc: !hideCvc && entered.cvc.length !== codeLength && say('badSecurityCode', codeLength),
      holderName: holderNameRequired && lacks(entered.holderName),
      search: asksAddress && !showsLines && say('chooseAddress'),
      houseNumberOrName: showsLines && lacks(entered.houseNumberOrName),
      street: showsLines && lacks(entered.street),
      city: showsLines && lacks(entered.city),
      postalCode: showsLines && lacks(entered.postalCode),
    };
  });
  const { brand, codeLength } = cardOf(values.number);

  // The link for writing by hand passes an empty object, and a found address may lack parts. The
  // defaults keep each value a string, which `lacks` needs for its `trim`.
  const takeAddress = ({
    houseNumberOrName = '',
    street = '',
    city = '',
    postalCode = '',
  }: BillingAddress) => {
    fill({ houseNumberOrName, street, city, postalCode });
    setShowsLines(true);
  };
  const pay = () => {
    if (!judgeAll()) return;
    // Takes the search text out, so that `address` holds just the four lines.
    const { number, expiry, cvc, holderName, search: _, ...address } = values;
    const { expiryMonth, expiryYear } = readExpiry(expiry) ?? {};
    submit({
      paymentMethod: {
        type: method.type,
        brand,
        number: digitsOf(number),
        expiryMonth,
        expiryYear,
        cvc: cvc || undefined,
        holderName: holderName.trim(),
      },
      storePaymentMethod,
      billingAddress: asksAddress
        ? { ...address, stateOrProvince: '', country: configuration.countryCode }
        : undefined,
    });
  };

  return (
    <Frame {...frame} title={method.name || say('card')} onButtonPress={pay}>
      <Field
        {...field('number', groupCardNumber)}
        title={say('cardNumber')}
        hint="1234 5678 9012 3456"
        brand={brand}
        keyboardType="number-pad"
        autoComplete="cc-number"
      />
      <View style={pair.row}>
        <View style={pair.half}>
          <Field
            {...field('expiry', groupExpiry)}
            title={say('expiry')}
            hint={say('expiryHint')}
            keyboardType="number-pad"
            autoComplete="cc-exp"
          />
        </View>
        {!hideCvc && (
          <View style={pair.half}>
            <Field
              {...field('cvc', digitsOf)}
              title={say('securityCode')}
              hint={say('digits', codeLength)}
              maxLength={codeLength}
              keyboardType="number-pad"
              autoComplete="off"
            />
          </View>
        )}
      </View>
      <Field
        {...field('holderName')}
        title={say('holderName')}
        autoCapitalize="words"
        autoComplete="cc-name"
      />
      {asksAddress && (
        <BillingAddressFields
          configuration={configuration}
          look={look}
          say={say}
          field={field}
          showsLines={showsLines}
          onAddress={takeAddress}
        />
      )}
      {showStorePaymentField && (
        <Tick label={say('storeCard')} isChecked={storePaymentMethod} onChange={setStored} />
      )}
    </Frame>
  );
}
