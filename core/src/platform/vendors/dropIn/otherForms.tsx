/*
 * Draws the forms for direct debit, for iDEAL and for methods with nothing to enter. Each puts its
 * content into the `Frame` of the given look and calls `submit` with the method's type and
 * whatever was entered. Direct debit leaves its texts and faults to `useFields`, while iDEAL keeps
 * the chosen bank and its one fault in its own state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FormProps, useFields } from './form';
import { compactIban, groupIban, isIban } from './numbers';

export function DirectDebitForm({ method, look, say, frame, submit }: FormProps) {
  const { Field, Frame } = look;
  // An empty IBAN is reported as missing, not as wrong. The owner's name comes first, so with both
  // at fault the cursor goes there.
  const { values, field, judgeAll } = useFields({ ownerName: '', iban: '' }, ({ ownerName, iban }) => ({
    ownerName: !ownerName.trim() && say('required'),
    iban: iban ? !isIban(iban) && say('badIban') : say('required'),
  }));
  const pay = () => {
    if (!judgeAll()) return;
    // The field holds the grouped text, "NL91 ABNA 0417 1643 00"; what is sent is
    // "NL91ABNA0417164300".
    const account = { ownerName: values.ownerName.trim(), iban: compactIban(values.iban) };
    submit({ paymentMethod: { type: method.type, ...account } });
  };
  return (
    <Frame {...frame} title={method.name || say('directDebit')} onButtonPress={pay}>
      <Field {...field('ownerName')} title={say('ownerName')} autoCapitalize="words" autoComplete="name" />
      <Field {...field('iban', groupIban)} title="IBAN" autoCapitalize="characters" autoComplete="off" />
    </Frame>
  );
}

/** Where the provider lists no banks, the customer chooses one on the page that follows. */
export function IdealForm({ method, look, say, frame, submit }: FormProps) {
  const { Frame, Option, Words } = look;
  const issuers = method.issuers ?? [];
  const [issuer, setIssuer] = useState<string>();
  const [isJudged, setJudged] = useState(false);
  // Derived on each render, so choosing a bank takes the error away at once, though `isJudged`
  // stays true. With no banks listed it is false, and the form submits with `issuer` undefined.
  const lacksBank = issuers.length > 0 && !issuer;
  const pay = () => (lacksBank ? setJudged(true) : submit({ paymentMethod: { type: method.type, issuer } }));
  return (
    <Frame {...frame} title={method.name || 'iDEAL'} onButtonPress={pay}>
      {issuers.length > 0 && (
        <>
          <Words kind="heading">{say('chooseBank')}</Words>
          <View role="radiogroup" aria-label={say('chooseBank')} style={styles.banks}>
            {issuers.map(({ id, name }) => (
              <Option key={id} label={name} isChecked={id === issuer} onPress={() => setIssuer(id)} />
            ))}
          </View>
        </>
      )}
      {isJudged && lacksBank && <Words kind="error">{say('noBank')}</Words>}
      <Words kind="note">{say('toBank')}</Words>
    </Frame>
  );
}

/** For PayPal, the phone's wallet, and every method that has nothing to ask. */
export function Confirmation({ method, configuration, look, say, frame, submit }: FormProps) {
  const { Frame, Words } = look;
  const { type } = method;
  const name = method.name || (type === 'paypal' ? 'PayPal' : type);
  // Stays undefined for any type but `applepay`, which leaves out both the merchant's name and the
  // note on renewal below.
  const wallet = type === 'applepay' ? configuration.applepay : undefined;
  const renewal = wallet?.recurringPaymentRequest;
  return (
    <Frame {...frame} title={name} onButtonPress={() => submit({ paymentMethod: { type } })}>
      {wallet?.merchantName ? <Words kind="heading">{wallet.merchantName}</Words> : null}
      <Words>{type === 'paypal' ? say('toPayPal') : say('goOnWith', name)}</Words>
      {renewal && <Words kind="note">{renewal.description}</Words>}
    </Frame>
  );
}

const styles = StyleSheet.create({ banks: { gap: 8 } });
