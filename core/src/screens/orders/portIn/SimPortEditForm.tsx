import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { UserTypeIdentifier } from '@/common/enums/users';
import { addressLine } from '@/common/format/addressLine';
import { getState } from '@/common/store/stateAccess';
import { isUserLoggedIn } from '@/common/user/userState';
import { validateEmail } from '@/common/validate/personalDetails';
import { Address } from '@/components/address/Address';
import { Button } from '@/components/buttons/Button';
import { HL } from '@/components/images/HL';
import { InputField } from '@/components/inputs/InputField';
import { useJudgedFields } from '@/components/inputs/useJudgedFields';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import type { PortIn, SelectedAddress } from '@/gateway/store/oldState';
import { storeAddress, storeBuyer } from '../newSim/buyer';
import { ShowOrEditInputComponent } from './ShowOrEditInputComponent';

interface SimPortEditFormProps {
  portInDetails: PortIn;
  /** The buyer wants to change what was said of the old SIM. */
  onBackPress(): void;
  /** Called once buyer and address are stored. */
  onContinue(order: { portInDetails: PortIn; address?: string; email: string }): void;
  style?: StyleProp<ViewStyle>;
}

const lineOf = ({ address2, address1, city, addition, country, postcode }: SelectedAddress) =>
  addressLine([address2, address1, city, addition, country, postcode]);

/** Asks for the delivery address, and then for the e-mail. */
export function SimPortEditForm({ portInDetails, onBackPress, onContinue, style }: SimPortEditFormProps) {
  const [address, setAddress] = useState<SelectedAddress>();
  const [isConfirmed, setConfirmed] = useState(false);
  const { values, field, setValue, isComplete } = useJudgedFields(
    { email: '' },
    { email: ({ email }) => validateEmail(email) },
  );

  const askAddressAgain = () => {
    setConfirmed(false);
    setAddress(undefined);
  };
  const confirmAddress = () => {
    storeAddress(address);
    setConfirmed(true);
  };
  const finish = () => {
    // This form asks for no name, so a customer keeps theirs.
    const known = isUserLoggedIn() ? getState().oldReducer.userDetails : {};
    storeBuyer({ ...known, type: UserTypeIdentifier.NEW_USER, emailId: values.email });
    storeAddress(address);
    onContinue({ portInDetails, address: address?.fullFormattedAddress, email: values.email });
  };

  return (
    <FormPanel style={style}>
      <ShowOrEditInputComponent
        headerText="Old SIM details"
        portInDetails={portInDetails}
        onEdit={() => {
          onBackPress();
          askAddressAgain();
        }}
      />
      <HL />
      {isConfirmed && address ? (
        <>
          <ShowOrEditInputComponent
            headerText="Delivery Address"
            description={lineOf(address)}
            onEdit={askAddressAgain}
          />
          <HL />
          <InputField
            {...field('email')}
            accessibilityID={TEST_IDS.SIMPORT_TEXTINPUT_EDITNUMBER}
            title="What is your email address?"
            description="Check if the email is correct since this is where we will be reaching out to you."
            editable
            keyboardType="email-address"
            onChangeText={(text) => setValue('email', text)}
          />
        </>
      ) : (
        <>
          <Heading level={3} testID={TEST_IDS.SIMPORTEDITNO_LABEL_ADDRESS}>
            What is your delivery address?
          </Heading>
          <Address
            hideTitle
            showSearchAddress
            onSelectedAddressChanged={setAddress}
            onPick={() => setAddress(undefined)}
            manualAddressFormValidationStatusChange={(isWhole) => isWhole || setAddress(undefined)}
          />
        </>
      )}
      <Button
        accessibilityID={TEST_IDS.SIMPORT_BUTTON_EDITCONTINUE}
        disabled={isConfirmed ? !isComplete : !address}
        onPress={isConfirmed ? finish : confirmAddress}
      >
        Continue
      </Button>
    </FormPanel>
  );
}
