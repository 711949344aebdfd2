/*
 * Gives the customer one field in which to search an address and pick it, or the lookup by
 * postcode in its place when `enablePostNLOnApp` is set and the texts for it are in the store. A
 * typed text goes to `useAddressSearch`, whose results fill the drop-down; a pick goes back to the
 * same hook, which was given the host's callback for the finished address. Below the field come
 * the address held or picked, the choice to save it, and a link to typing by hand where that is
 * allowed.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { GET_ADDRESS_DETAILS } from '@/common/constants/contentTypes';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import type { RootState } from '@/common/store/stateAccess';
import { linksOutside } from '@/components/cards/linksOutside';
import { DropDownSearchList } from '@/components/dropdowns/DropDownSearchList';
import { ADDRESS_SEARCH } from '@/components/dropdowns/searchItems';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { fetchAddressContentNlRequest } from '@/content/aemMinor';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { OtherWay, SaveForFuture } from './addressParts';
import { type AddressContent, searchTexts } from './addressTexts';
import { FindAddress } from './FindAddress';
import { useAddressSearch } from './useAddressSearch';

export interface SearchAddressProps {
  aemData?: AddressContent;
  /** Gets what the service knows, which may lack a part: the host judges it. */
  onSelectedAddressChanged(address: SelectedAddress): void;
  /**
   * Called on each change of the search text, before the search itself starts.
   */
  onSearch?(): void;
  /** Told of a pick, whose address is yet to come: by then no earlier one counts. */
  onPick?(): void;
  /** What the host would order with until something is picked here. */
  heldAddress?: SelectedAddress;
  /** Given, the customer may type the address instead. The host shows the form. */
  onPressSwitchToManualAddress?(): void;
  /**
   * Given, a tick box appears under a picked address; without it the customer isn't asked.
   */
  onSaveAddressFutureCheckChanged?(isChecked: boolean): void;
  titleText?: string;
  titleTextStyle?: StyleProp<TextStyle>;
  hideTitle?: boolean;
  descriptionText?: string;
  required?: boolean;
  editable?: boolean;
  inputFieldContainerStyle?: StyleProp<ViewStyle>;
  /** One of `ScreenIdentifierEnum`. */
  screenIdentifier?: string;
  /** Only an address that the service knows will do. */
  isRestrictedAddressEditing?: boolean;
  /** Asks for postcode and house number in place of the search. */
  enablePostNLOnApp?: boolean;
}

/** The texts of the lookup by postcode, once they have come. */
function useLookupContent(isWanted: boolean | undefined): AddressContent | undefined {
  const dispatch = useDispatch();
  // The request goes out on mounting and again if the flag turns on, so a host that doesn't want
  // the lookup causes no request for its texts.
  useEffect(() => {
    if (isWanted) dispatch(fetchAddressContentNlRequest());
  }, [isWanted]);
  // Undefined has two meanings here, not wanted and not yet loaded. The caller treats them alike
  // and shows the ordinary search, so with the flag set that search stays on screen until the
  // texts arrive, or for good if they never do.
  return useSelector((state: RootState) =>
    isWanted ? state.aemMinor.addresContentNl.dataJson?.[GET_ADDRESS_DETAILS] : undefined,
  );
}

/** A field in which the customer searches an address and picks it. */
export function SearchAddress({ aemData, required = true, ...props }: SearchAddressProps) {
  const { onSelectedAddressChanged, onPressSwitchToManualAddress, isRestrictedAddressEditing } = props;
  const { t } = useTranslation();
  const texts = searchTexts(aemData, t);
  const lookupContent = useLookupContent(props.enablePostNLOnApp);
  // The restriction goes into the hook as well as into `mayType`: where nobody may type, details
  // that a form could have added later have to come with the pick.
  const address = useAddressSearch(onSelectedAddressChanged, isRestrictedAddressEditing);
  // Once set, it stays set for as long as this component is mounted. It changes only the
  // description over the field; showing the form is left to the host.
  const [manualEntryChosen, setManualEntryChosen] = useState(false);
  const isSimSwap = props.screenIdentifier === ScreenIdentifierEnum.SIM_SWAPE_FORM;
  // Both conditions must hold: in the Netherlands the link to typing is never shown, even if the
  // host passes `onPressSwitchToManualAddress`, and a restricted address hides it in any country.
  const mayType = Config.countryCode !== 'NL' && !isRestrictedAddressEditing;

  return (
    <View style={[styles.search, !mayType && styles.spaced]}>
      {lookupContent ? (
        <FindAddress
          enablePostNLOnApp
          hideTitle={props.hideTitle}
          aemData={lookupContent}
          onBillingAddressFormCompletion={onSelectedAddressChanged}
        />
      ) : (
        <DropDownSearchList
          identifierString={ADDRESS_SEARCH}
          originalDataListArray={address.results}
          selectedItem={address.picked}
          isLoading={address.isSearching}
          // A toast is hard to see behind a pop-up that holds this field.
          errorText={address.hasPickFailed ? t('somethingWentWrongPleaseTryAgain') : undefined}
          onChangeModelInputText={(text) => {
            // The host hears first, so that it can drop what it held before any result of the new
            // text comes in.
            props.onSearch?.();
            void address.search(text);
          }}
          onItemSelected={(item) => {
            // The order matters: `pick` fetches the address and may fail. Told beforehand, the
            // host has already given up the earlier address and can't go on with it by mistake.
            props.onPick?.();
            void address.pick(item);
          }}
          showSearchBar
          renderRightIconInputModel
          required={required}
          editable={props.editable}
          headerTitleText={props.hideTitle ? '' : props.titleText || t('newAddress')}
          headerDescriptionText={
            manualEntryChosen ? t('keyInAddressManually') : props.descriptionText || texts.description
          }
          placeholderText={texts.fieldHint}
          modelPlaceholderText={texts.searchHint}
          resultPlaceholderText={texts.beforeSearch}
          selectedRowIcon={iconMapping.RowRightArrowPinkIcon}
          renderLeftIconInput={isSimSwap ? null : iconMapping.InputSearchIconGraySmall}
          renderRightIcon={
            isSimSwap ? (
              <Body size="tiny" tone="link" bold>
                {t('search')}
              </Body>
            ) : (
              iconMapping.RightIcon
            )
          }
          titleTextStyle={props.titleTextStyle}
          inputFieldContainerStyle={props.inputFieldContainerStyle}
        />
      )}
      {!address.picked && props.heldAddress && (
        <Body>{`${t('addressLabel')} ${props.heldAddress.fullFormattedAddress}`}</Body>
      )}
      {address.line ? (
        <>
          <Body size="small" testID={TEST_IDS.SEARCHADDRESS_LABEL_SELECTED} style={styles.line}>
            {address.line}
          </Body>
          {props.onSaveAddressFutureCheckChanged && (
            <SaveForFuture onChange={props.onSaveAddressFutureCheckChanged} />
          )}
        </>
      ) : null}
      {mayType && onPressSwitchToManualAddress && (
        <OtherWay
          hasArrow
          isUnderlined={isSimSwap}
          label={texts.byHand}
          testID={TEST_IDS.SEARCHADDRESS_TEXTBUTTON_ENTERADDRESS}
          onPress={() => {
            // The description is switched here as well, because this field may stay in view beside
            // the form that the host opens.
            setManualEntryChosen(true);
            onPressSwitchToManualAddress();
          }}
        />
      )}
      {isSimSwap && aemData?.termsAndConditions ? (
        <HTMLTextComponent text={aemData.termsAndConditions} renderersProps={linksOutside} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  search: { gap: 4 },
  spaced: { marginBottom: 20 },
  line: { marginTop: 4 },
});
