import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { COLORS } from '@/theme/palette';
import { OtherWay } from './addressParts';
import type { AddressContent } from './addressTexts';
import { BillingAddressForm } from './BillingAddressForm';
import { askToComplete, lacksPart } from './incompleteAddress';
import { SearchAddress } from './SearchAddress';

export interface AddressProps {
  /** The address on file, in one line. */
  savedAddress?: string;
  /** Gets each complete address. */
  onSelectedAddressChanged(address: SelectedAddress): void;
  /** Told when another is picked, which is yet to come. */
  onPick?(): void;
  onSaveAddressFutureCheckChanged?(isChecked: boolean): void;
  manualAddressFormValidationStatusChange?(isComplete: boolean): void;
  /** Opens on the search, without the address on file. */
  showSearchAddress?: boolean;
  hideTitle?: boolean;
  addressContainer?: StyleProp<ViewStyle>;
}

/** No content page comes with this block, and its fields need names all the same. */
const labels: AddressContent = {
  streetLabel: 'Street',
  houseNumberLabel: 'House number',
  postCodeLabel: 'Postcode',
  cityLabel: 'City',
};

/** Lets the customer keep the address on file or give another: by the search, or by hand. */
export function Address({ savedAddress, showSearchAddress, hideTitle, ...props }: AddressProps) {
  const [view, setView] = useState<'saved' | 'search' | 'manual'>(showSearchAddress ? 'search' : 'saved');
  const [found, setFound] = useState<SelectedAddress>();

  const takeFound = (address: SelectedAddress) => {
    setFound(address);
    if (!lacksPart(address)) {
      props.onSelectedAddressChanged(address);
      return;
    }
    setView('manual');
    askToComplete();
  };

  return (
    <View style={[styles.block, props.addressContainer]}>
      {!hideTitle && (
        <Heading level={3} testID={TEST_IDS.ADDRESS_LABEL_BILLING}>
          Billing Address
        </Heading>
      )}
      {view === 'saved' && Boolean(savedAddress) && (
        <Body testID={TEST_IDS.ADDRESS_LABEL_SAVED} style={styles.saved}>
          {savedAddress}
        </Body>
      )}
      {view === 'saved' && (
        <OtherWay
          label="CHANGE BILLING ADDRESS ?"
          testID={TEST_IDS.ADDRES_TEXTBUTTON_CHANGEBILLING}
          onPress={() => setView('search')}
        />
      )}
      {view === 'search' && (
        <SearchAddress
          hideTitle={hideTitle}
          onSelectedAddressChanged={takeFound}
          onPick={props.onPick}
          onPressSwitchToManualAddress={() => setView('manual')}
          onSaveAddressFutureCheckChanged={props.onSaveAddressFutureCheckChanged}
        />
      )}
      {view === 'manual' && (
        <BillingAddressForm
          aemData={labels}
          hideTitle={hideTitle}
          missingAddressInfo={found}
          onBillingAddressFormCompletion={props.onSelectedAddressChanged}
          billingAddressFormValidationStatusChange={props.manualAddressFormValidationStatusChange}
          onPressBackToSearchAddress={() => setView('search')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  saved: { padding: 12, borderRadius: 8, borderWidth: 1, borderColor: COLORS.tuvoraGrey3 },
});
