import { useTranslation } from 'react-i18next';
import { isNlUser } from '@/common/user/userState';
import { SearchAddress } from '@/components/address/SearchAddress';
import { InputField, type InputFieldProps } from '@/components/inputs/InputField';
import { Sheet } from '@/components/modal/Sheet';
import { useTextInputRefs } from '@/components/scrolling/useTextInputRefs';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { EditLink } from '../page/EditLink';
import { useProfile } from '../page/ProfileContext';
import { SaveAndCancel } from '../page/SaveAndCancel';
import { Section } from '../page/Section';
import { useNumbersConfirmation } from '../page/useNumbersConfirmation';
import type { AddressPart } from './addressRules';
import { type AddressChange, useAddressChange } from './useAddressChange';

/** The customer's address, which can be changed after a code by text message. */
export function AddressSection() {
  const { t } = useTranslation();
  const { profileContent: content, profileRecord } = useProfile();
  const change = useAddressChange();
  const confirmation = useNumbersConfirmation(
    content.changeAddressPopup?.multiMsisdnConfirmation,
    change.begin,
  );
  return (
    <>
      <Section
        name="address"
        title={content.sectionAddressHeading || t('address')}
        scrollsIntoView={change.addressOtpVerified}
        footer={change.addressOtpVerified && <AddressButtons {...change} />}
      >
        <AddressTab {...change} />
        <EditLink
          // Saving would erase the stored parts that the fields don't know.
          disabled={!profileRecord}
          goesOn={change.addressOtpVerified}
          onPress={confirmation.ask}
          clickEvent={ScreenMap.AddressVerificationScreen}
          accessibilityID={TEST_IDS.PROFILE_TEXTBUTTON_CHANGE_ADDRESS}
        >
          {content.changeAddressButtonLabel || t('newAddress')}
        </EditLink>
      </Section>
      {confirmation.popUp}
      <SearchAddressModel {...change} />
    </>
  );
}

const everywhere: AddressPart[] = ['street', 'houseNumber', 'postCode', 'city'];
const withExtras: AddressPart[] = [...everywhere, 'phoneNo', 'additionalInformation'];
const onlyFromSearch: AddressPart[] = ['street', 'postCode', 'city'];

function AddressTab(change: AddressChange) {
  const { t } = useTranslation();
  const { frmFields: labels = {}, isDisabledAddress } = useProfile().profileContent;
  const parts = isNlUser() ? everywhere : withExtras;
  const { textInputRef, focusTextInput } = useTextInputRefs(parts);
  const fields: Record<AddressPart, Partial<InputFieldProps>> = {
    street: {
      title: labels.streetLabel || t('streetName'),
      hint: labels.streetPlaceholder,
      maxLength: 100,
      accessibilityID: TEST_IDS.USERPROFILE_TEXTINPUT_STREET,
    },
    houseNumber: {
      title: labels.houseNumberLabel || t('houseNumber'),
      hint: labels.houseNumberPlaceholder,
      accessibilityID: TEST_IDS.USERPROFILE_TEXTINPUT_HOUSENO,
    },
    postCode: {
      title: labels.zipCodeLabel || t('postCode'),
      hint: labels.zipCodePlaceholder,
      accessibilityID: TEST_IDS.USERPROFILE_TEXTINPUT_POSTCODE,
    },
    city: {
      title: labels.cityLabel || t('city'),
      hint: labels.cityLabel,
      accessibilityID: TEST_IDS.USERPROFILE_TEXTINPUT_CITY,
      ...(isNlUser() && { onSubmitEditing: change.callApiUpdateAddress }),
    },
    phoneNo: {
      title: labels.alternativeContactLabel || t('altContactNumber'),
      hint: labels.alternativeNumberPlaceholder,
      keyboardType: 'phone-pad',
      accessibilityID: TEST_IDS.USERPROFILE_TEXTINPUT_ALTCONTACTNO,
    },
    additionalInformation: {
      title: labels.additionalInfoLabel || t('additionalInfo'),
      hint: labels.additionalInfoPlaceholder,
      accessibilityID: TEST_IDS.USERPROFILE_TEXTINPUT_ADDITIONALINFO,
    },
  };

  return parts.map((part, index) => {
    const next = parts[index + 1];
    const editable = change.addressEditable && !(isDisabledAddress && onlyFromSearch.includes(part));
    return (
      <InputField
        key={part}
        ref={textInputRef(part)}
        maxLength={50}
        {...(next && {
          returnKeyType: 'next',
          submitBehavior: 'submit',
          onSubmitEditing: () => focusTextInput(next),
        })}
        {...fields[part]}
        // In a locked field an example would read as the customer's own.
        hint={editable ? fields[part].hint : undefined}
        required={change.needed.includes(part)}
        editable={editable}
        hideClearIcon={!editable}
        value={change.profileAddress[part]}
        errorText={change.errorOf(part)}
        onChangeText={(text) => editable && change.type(part, text)}
      />
    );
  });
}

function AddressButtons({ canSave, callApiUpdateAddress, cancel }: AddressChange) {
  const { frmFields } = useProfile().profileContent;
  return (
    <SaveAndCancel
      save={{
        label: frmFields?.ctaButtonLabel,
        disabled: !canSave,
        onPress: callApiUpdateAddress,
        clickEvent: ScreenMap.AddressVerificationScreen,
        accessibilityID: TEST_IDS.PROFILE_BUTTON_UPDATEADDRESS_SAVE,
      }}
      cancel={{
        label: frmFields?.ctaCancelLabel,
        onPress: cancel,
        accessibilityID: TEST_IDS.PROFILE_BUTTON_UPDATEADDRESS_CANCEL,
      }}
    />
  );
}

function SearchAddressModel(change: AddressChange) {
  const { t } = useTranslation();
  const { changeAddressPopup, enablePostNLOnApp, isDisabledAddress } = useProfile().profileContent;
  return (
    <Sheet
      title={changeAddressPopup?.changeAddressLabel || t('newAddress')}
      isVisible={change.addressSearchVisible}
      onClose={change.closeSearch}
      closeTestID={TEST_IDS.PROFILE_TEXTBUTTON_CLOSE}
    >
      <SearchAddress
        hideTitle
        required={false}
        aemData={changeAddressPopup}
        enablePostNLOnApp={enablePostNLOnApp}
        isRestrictedAddressEditing={isDisabledAddress}
        onSelectedAddressChanged={change.onSelectedAddressChanged}
        onPressSwitchToManualAddress={change.onPressSwitchToManualAddress}
      />
    </Sheet>
  );
}
