import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import type { RootState } from '@/common/store/stateAccess';
import { validateCity } from '@/common/validate/addresses';
import { AddressHeading, OtherWay } from '@/components/address/addressParts';
import { fromValues, valuesOf } from '@/components/address/addressRecords';
import { addressFault, addressTexts } from '@/components/address/addressTexts';
import { startingAddress } from '@/components/address/startingAddress';
import { addressFields, useAddressFields } from '@/components/address/useAddressFields';
import { InputField } from '@/components/inputs/InputField';
import { MultiLineTextInput } from '@/components/inputs/MultiLineTextInput';
import type { TextInput } from '@/components/inputs/TextInput';
import { TEST_IDS } from '@/components/testIds';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { RegistrationContent } from './registrationContent';

interface ManualAddressFormProps {
  aemData: RegistrationContent;
  /** What the search found. */
  missingAddressInfo?: SelectedAddress;
  /** Told at the start, and after every change. A field's message doesn't make the form incomplete. */
  billingAddressFormValidationStatusChange(isComplete: boolean): void;
  /** Gets a new record each time the form is found complete. */
  onBillingAddressFormCompletion(address: SelectedAddress): void;
  onPressBackToSearchAddress?(): void;
  headingTextStyle?: StyleProp<TextStyle>;
}

const headingIDs = {
  heading: TEST_IDS.MANUALADDRESSFORM_LABEL_HEADING,
  star: TEST_IDS.MANUALADDRESSFORM_LABEL_HEADINGASTERISK,
  keyIn: TEST_IDS.MANUALADDRESSFORM_LABEL_SUBHEADING,
};

/** An order's address that comes later fills only what is empty. */
function usePrefilledFields({ aemData, missingAddressInfo }: ManualAddressFormProps) {
  const start = useSelector((state: RootState) => startingAddress(state, missingAddressInfo));
  const [atOpening] = useState(start);
  const fields = useAddressFields(valuesOf(missingAddressInfo ?? atOpening), (name, text) =>
    name === 'city'
      ? validateCity(text, aemData.cityErrorRequired, aemData.cityPatternError)
      : addressFault(name, text, aemData),
  );
  useEffect(() => {
    const later = valuesOf(start);
    for (const name of addressFields) {
      if (later[name] && !fields.values[name]) fields.set(name, later[name], '');
    }
  }, [start]);
  return fields;
}

/** A French address, to type or to complete by hand: the house stands before the street. */
export function ManualAddressForm(props: ManualAddressFormProps) {
  const { aemData, onPressBackToSearchAddress } = props;
  const { t } = useTranslation();
  const isRefreshed = useReskinStyle()(ReskinTypes.isEnabled);
  const { values, field } = usePrefilledFields(props);
  const extraLine = useRef<ComponentRef<typeof TextInput>>(null);

  useEffect(() => {
    const isComplete = addressFields.every((name) => values[name].trim());
    props.billingAddressFormValidationStatusChange(isComplete);
    if (isComplete) props.onBillingAddressFormCompletion(fromValues(values));
  }, [values]);

  const texts = addressTexts(aemData);
  return (
    <View style={styles.form}>
      <AddressHeading
        required
        heading={texts.heading || t('address')}
        keyIn={texts.keyIn}
        headingTextStyle={props.headingTextStyle}
        testIDs={headingIDs}
      />
      <InputField
        {...field('houseNumber', 'street')}
        required
        title={texts.houseNumber.title || t('houseNumber')}
        hint={texts.houseNumber.hint}
        accessibilityID={TEST_IDS.MANUALADDRESSFORM_TEXTINPUT_HOUSENO}
      />
      <InputField
        {...field('street', 'postcode')}
        required
        title={texts.street.title || t('streetName')}
        hint={texts.street.hint}
        maxLength={100}
        accessibilityID={TEST_IDS.MANUALADDRESSFORM_TEXTINPUT_STREET}
      />
      <InputField
        {...field('postcode', 'city')}
        required
        title={aemData.zipCodeLabel || t('postCode')}
        hint={texts.postcode.hint}
        maxLength={6}
        keyboardType="number-pad"
        isAutoCapitalize
        accessibilityID={TEST_IDS.MANUALADDRESSFORM_TEXTINPUT_POSTCODE}
      />
      <InputField
        {...field('city')}
        required
        title={texts.city.title || t('city')}
        hint={texts.city.hint}
        maxLength={100}
        isAutoCapitalize
        returnKeyType="next"
        onSubmitEditing={() => extraLine.current?.focus()}
        accessibilityID={TEST_IDS.MANUALADDRESSFORM_TEXTINPUT_CITY}
      />
      {aemData.additionalDeliveryLabel ? (
        // The registration has no place for this line, so it keeps nothing.
        <MultiLineTextInput
          inputRef={extraLine}
          title={aemData.additionalDeliveryLabel}
          placeholder={aemData.additionalDeliveryPlaceholder}
          onChangeText={() => undefined}
          editable={false}
          disableMultiline
          maxLength={260}
        />
      ) : null}
      {onPressBackToSearchAddress && (
        <OtherWay
          hasArrow
          isUnderlined={isRefreshed}
          label={aemData.changeAddressLabel || t('searchAddressByPost')}
          onPress={onPressBackToSearchAddress}
          clickEvent={CLICK_EVENTS.SHOW_MANUAL_ADDRESS_FORM}
          testID={TEST_IDS.MANUAL_ADDRESS_FORM_TEXTBUTTON_SEARCHADDRESS}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 12 } });
