import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { countryTable } from '@/common/config/countryTable';
import { GET_PERSONAL_DETAILS } from '@/common/constants/contentTypes';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import type { RootState } from '@/common/store/stateAccess';
import { SimpleDropDown } from '@/components/dropdowns/SimpleDropDown';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputField } from '@/components/inputs/InputField';
import { TEST_IDS } from '@/components/testIds';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { AddressHeading, OtherWay, SaveForFuture } from './addressParts';
import { type AddressValues, fromValues, valuesOf, withHouseApart } from './addressRecords';
import { type AddressContent, addressFault, addressTexts, ownLabels } from './addressTexts';
import { startingAddress } from './startingAddress';
import { addressFields, useAddressFields } from './useAddressFields';

export interface BillingAddressFormProps {
  aemData?: AddressContent;
  /** One of `ScreenIdentifierEnum`. The orders of SIMs do without a house number. */
  screenIdentifier?: string;
  /** What the customer found, to check. */
  searchedAddress?: SelectedAddress;
  /** An address that the search found without one of its parts, for the customer to complete. */
  missingAddressInfo?: SelectedAddress;
  editable?: boolean;
  hideTitle?: boolean;
  keyInAddresshide?: boolean;
  /** Told at the start, and after every change. */
  billingAddressFormValidationStatusChange?(isComplete: boolean): void;
  /** Gets a new record each time the form is found complete. */
  onBillingAddressFormCompletion?(address: SelectedAddress): void;
  onPressBackToSearchAddress?(): void;
  onPressChangeAddress?(): void;
  /** Given, the customer is asked whether to keep the address. */
  onCheckChanged?(isChecked: boolean): void;
  style?: StyleProp<ViewStyle>;
  headingTextStyle?: StyleProp<TextStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  inputFieldContainerStyle?: StyleProp<ViewStyle>;
}

interface City {
  name?: string;
  value?: string;
}

const { UK_FMVNO_FLOW, ORDER_DETAILS, SIM_SWAPE_FORM } = ScreenIdentifierEnum;
const journeyForms: (string | undefined)[] = [UK_FMVNO_FLOW, ORDER_DETAILS, SIM_SWAPE_FORM];

const hasLettersInPostcode = countryTable({ GB: true, NL: true, DE: false, FR: false, DK: false }, false);

/** What the fields hold before the customer types. Where a house number is asked for, it has to stand in its field. */
function prefillOf(state: RootState, props: BillingAddressFormProps): AddressValues {
  const { screenIdentifier: screen, missingAddressInfo, searchedAddress } = props;
  const start = startingAddress(state, missingAddressInfo ?? searchedAddress, screen);
  return valuesOf(journeyForms.includes(screen) ? start : withHouseApart(start));
}

const selectCities = (state: RootState): City[] | undefined =>
  state.aemOffers.personalDetails.data?.[GET_PERSONAL_DETAILS]?.cities;

/** Street, house number, postcode and city, to type by hand. It stands among the fields of another form. */
export function BillingAddressForm(props: BillingAddressFormProps) {
  const { t } = useTranslation();
  const {
    aemData = ownLabels(t),
    screenIdentifier: screen,
    editable,
    titleTextStyle,
    inputFieldContainerStyle,
  } = props;
  const isRefreshed = useReskinStyle()(ReskinTypes.isEnabled);
  const isESim = useSelector((state: RootState) => state.oldReducer.eSIMConfigs?.isESIMSelected);
  const prefill = useSelector((state: RootState) => prefillOf(state, props), shallowEqual);
  const isJourneyForm = journeyForms.includes(screen);
  const isOptional = (field: string) => isJourneyForm && field === 'houseNumber';

  const { values, set, isGood, field } = useAddressFields(
    prefill,
    (name, text) => (isOptional(name) ? '' : addressFault(name, text, aemData, screen)),
    !props.missingAddressInfo && !props.searchedAddress,
  );
  const isComplete = addressFields.every((name) => isOptional(name) || isGood(name));
  useEffect(() => {
    props.billingAddressFormValidationStatusChange?.(isComplete);
    if (isComplete) props.onBillingAddressFormCompletion?.(fromValues(values, isJourneyForm));
  }, [values, isComplete]);

  const cities = [...(useSelector(selectCities) ?? [])].sort((a, b) =>
    (a.name ?? '').localeCompare(b.name ?? ''),
  );
  const isListed = (city: string) => cities.some(({ value }) => value === city);
  const picksCity = cities.length > 0 && (!prefill.city || isListed(prefill.city));

  const texts = addressTexts(aemData);
  const isBilling = isESim && !aemData.frmFields;
  const heading = isBilling ? aemData.labelData?.billingAddressFreeSimLabel || t('address') : texts.heading;
  const hasLetters = hasLettersInPostcode(Config.countryCode);
  const shared = { editable, titleTextStyle, inputFieldContainerStyle };
  const cityTitle = {
    title: texts.city.title,
    required: true,
    accessibilityIDLabel: TEST_IDS.BILLINGADDRESS_LABEL_CITY,
  };

  return (
    <View style={[styles.form, props.style]}>
      <AddressHeading
        heading={props.hideTitle ? undefined : heading}
        keyIn={props.keyInAddresshide ? undefined : texts.keyIn}
        required={!props.keyInAddresshide}
        headingTextStyle={props.headingTextStyle}
      />
      <InputField
        {...shared}
        {...texts.street}
        {...field('street', 'houseNumber')}
        required
        maxLength={100}
        accessibilityID={TEST_IDS.BILLINGADDRESSFORM_TEXTINPUT_STREET}
      />
      <InputField
        {...shared}
        {...texts.houseNumber}
        {...field('houseNumber', 'postcode')}
        required={!isJourneyForm}
        accessibilityID={TEST_IDS.BILLINGADDRESSFORM_TEXTINPUT_HOUSENO}
      />
      <InputField
        {...shared}
        {...texts.postcode}
        {...field('postcode', picksCity ? undefined : 'city')}
        title={(isJourneyForm && aemData.zipCodeLabel) || texts.postcode.title}
        onChangeText={(text) => set('postcode', screen === SIM_SWAPE_FORM ? text.toUpperCase() : text)}
        required
        isAutoCapitalize
        maxLength={hasLetters ? 10 : 6}
        keyboardType={hasLetters || screen === SIM_SWAPE_FORM ? 'default' : 'number-pad'}
        accessibilityID={TEST_IDS.BILLINGADDRESSFORM_TEXTINPUT_POSTCODE}
      />
      {picksCity ? (
        <View>
          <FieldTitle {...cityTitle} titleTextStyle={titleTextStyle} />
          <SimpleDropDown
            list={cities}
            title={texts.city.title}
            placeholderText={texts.city.hint}
            defaultSelectedIndex={cities.findIndex(({ value }) => value === values.city)}
            onItemSelected={({ value = '' }) => set('city', value, '')}
          />
        </View>
      ) : (
        <InputField
          {...shared}
          {...cityTitle}
          {...field('city')}
          hint={texts.city.hint}
          accessibilityID={TEST_IDS.BILLINGADDRESSFORM_TEXTINPUT_CITY}
        />
      )}
      {props.onCheckChanged && <SaveForFuture onChange={props.onCheckChanged} />}
      {props.onPressBackToSearchAddress && (
        <OtherWay
          hasArrow
          isUnderlined={isRefreshed}
          label={aemData.searchAddressLabel || aemData.changeAddressLabel || t('searchAddressByPost')}
          onPress={props.onPressBackToSearchAddress}
          testID={TEST_IDS.BILLINGADDRESS_TEXTBUTTON_SEARCHBYPOST}
        />
      )}
      {props.onPressChangeAddress && (
        <OtherWay
          label={aemData.changeAddressLabel || t('changeAddress')}
          onPress={props.onPressChangeAddress}
          testID={TEST_IDS.BILLINGADDRESS_TEXTBUTTON_SEARCHBYPOST}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 12 } });
