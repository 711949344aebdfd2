/*
 * Lets a customer find a Dutch address by postcode and house number, and hands the result to the
 * host through `onBillingAddressFormCompletion`. `useAddressFields` holds the two texts and their
 * faults, while `usePostcodeLookup` does the asking, and a search starts only once both fields are
 * good. An answer can reach the host directly, open a sheet with candidates to choose from, put a
 * fault under both fields, or show an alert above the button.
 */
import { useTranslation } from 'react-i18next';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { RowRightIcon } from '@/components/icons/arrows';
import { LocationIconSvg } from '@/components/icons/things';
import { HL } from '@/components/images/HL';
import { InputField } from '@/components/inputs/InputField';
import { Sheet } from '@/components/modal/Sheet';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { AddressHeading } from './addressParts';
import { valuesOf } from './addressRecords';
import { type AddressContent, addressFault, addressTexts } from './addressTexts';
import { useAddressFields } from './useAddressFields';
import { usePostcodeLookup } from './usePostcodeLookup';

export interface FindAddressProps {
  aemData?: AddressContent;
  /** Asks the Dutch post, whatever the content says. */
  enablePostNLOnApp?: boolean;
  onBillingAddressFormCompletion?(address: SelectedAddress): void;
  /**
   * This hides the heading alone and `keyInAddresshide` the line below it; with both set,
   * `AddressHeading` draws nothing.
   */
  hideTitle?: boolean;
  keyInAddresshide?: boolean;
  style?: StyleProp<ViewStyle>;
  headingTextStyle?: StyleProp<TextStyle>;
}

/** The Dutch way to give an address: postcode and house number say it all. */
export function FindAddress({ aemData = {}, ...props }: FindAddressProps) {
  const { t } = useTranslation();
  // With empty content the field titles and hints stay undefined: only the search button, the
  // title of the list and the text for an unknown address fall back on a translation here.
  const texts = addressTexts(aemData);
  const noAddressText = aemData.noAddressFoundMessage || t('noAddressFound');
  // The form starts with four empty texts, because `valuesOf(undefined)` turns a missing address
  // into empty strings. Street and city are among them but have no input here, so the search must
  // never wait for them to be good.
  const { values, isGood, setErrors, field } = useAddressFields(valuesOf(undefined), (name, text) =>
    addressFault(name, text, aemData),
  );
  // `enablePostNLOnApp` outranks the content: with both flags true, `asksGateway` is false.
  const lookup = usePostcodeLookup({
    asksGateway: Boolean(aemData.enableExperianSearch) && !props.enablePostNLOnApp,
    noAddressText,
    onFound: (address) => props.onBillingAddressFormCompletion?.(address),
    // The answer doesn't tell which of the two is wrong, so both fields get the same words.
    onUnknown: () => setErrors({ postcode: noAddressText, houseNumber: noAddressText }),
  });
  // The check is shared by the button and by `search`, because the search key of the keyboard
  // calls `search` directly and knows nothing of a disabled button.
  const canSearch = !lookup.isSearching && isGood('postcode') && isGood('houseNumber');
  const search = () => canSearch && lookup.search(values.postcode, values.houseNumber);

  return (
    <View style={[styles.form, props.style]}>
      <AddressHeading
        heading={props.hideTitle ? undefined : texts.heading}
        keyIn={props.keyInAddresshide ? undefined : texts.keyIn}
        headingTextStyle={props.headingTextStyle}
      />
      <InputField
        {...texts.postcode}
        {...field('postcode', 'houseNumber')}
        required
        isAutoCapitalize
        dontShowSucceessStyle
        maxLength={10}
        accessibilityID={TEST_IDS.ADDRESS_DETAILS_NL_POSTAL_CODE}
      />
      <InputField
        {...texts.houseNumber}
        {...field('houseNumber')}
        required
        returnKeyType="search"
        onSubmitEditing={search}
        accessibilityID={TEST_IDS.ADDRESS_DETAILS_NL_HOUSE_NUMBER}
      />
      {lookup.isPostAway && (
        <Body role="alert" size="small" tone="error">
          {t('somethingWentWrongPleaseTryAgain')}
        </Body>
      )}
      <Button
        searchIcon
        capitalize
        disabled={!canSearch}
        onPress={search}
        clickEvent={CLICK_EVENTS.SHOW_FIND_ADDRESS_RESULTS}
        accessibilityID={TEST_IDS.FINDADDRESS_SEARCH_BUTTON}
        style={styles.button}
      >
        {aemData.searchAddressLabel || t('search')}
      </Button>
      <Sheet
        scrollsItself
        title={aemData.addressListModalHeading || t('address')}
        isVisible={lookup.isListOpen}
        onClose={lookup.closeList}
        onDismiss={lookup.onListGone}
        closeTestID={`find-address-${TEST_IDS.ICON_CROSS_GRAY}`}
      >
        <FlatList
          data={lookup.candidates}
          keyExtractor={({ moniker, id }, index) => `${moniker ?? id}-${index}`}
          ItemSeparatorComponent={Separator}
          ListEmptyComponent={<Body>{noAddressText}</Body>}
          renderItem={({ item }) => (
            <Touchable
              aria-label={item.partialAddress}
              onPress={() => lookup.choose(item)}
              style={styles.row}
            >
              <LocationIconSvg />
              <Body style={styles.rowText}>{item.partialAddress}</Body>
              <RowRightIcon />
            </Touchable>
          )}
        />
      </Sheet>
    </View>
  );
}

/**
 * It is defined outside the component so that the list gets the same component type on each
 * render; one made inline would be mounted anew every time.
 */
const Separator = () => <HL />;

const styles = StyleSheet.create({
  form: { gap: 12 },
  button: { marginTop: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  rowText: { flex: 1 },
});
