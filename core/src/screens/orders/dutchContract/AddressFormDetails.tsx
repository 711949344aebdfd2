/*
 * Takes the address for a Dutch contract and hands it to the confirmation step. An address that is
 * already held opens the editable form directly; otherwise a search comes first and its result
 * fills the form. Each change is kept in the component's state and in TemporaryMemory, so that a
 * later visit can start from it. On continue the address goes to the store and, with the cart and
 * the personal data, into the parameters of the next screen.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { GET_ADDRESS_DETAILS } from '@/common/constants/contentTypes';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import type { AddressContent } from '@/components/address/addressTexts';
import { BillingAddressForm } from '@/components/address/BillingAddressForm';
import { FindAddress } from '@/components/address/FindAddress';
import { Button } from '@/components/buttons/Button';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { fetchAddressContentNlRequest } from '@/content/aemMinor';
import { useContentPage } from '@/content/useContentPage';
import { updateAddress } from '@/gateway/store/oldActions';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { ContractStep } from './ContractStep';
import { analyticsItemsOf } from './contractOrder';

/** The second step of the order of a Dutch contract: where the customer lives. */
export function AddressFormDetails({ navigation, route }: ScreenProps<'AddressScreenNl'>) {
  // Without parameters both values are undefined: the page still draws, but onContinuePress then
  // returns early.
  const { cartData, personalData } = route.params ?? {};
  const dispatch = useDispatch();
  const page = useContentPage(fetchAddressContentNlRequest, { always: true });

  // The focus check drops a second press that arrives once the next screen is in front, which
  // would otherwise log the product twice. The address is dispatched and also passed on as a
  // parameter, because the confirmation step reads its own copy from there.
  const onContinuePress = (address: SelectedAddress) => {
    if (!cartData || !personalData || !navigation.isFocused()) return;
    dispatch(updateAddress(address));
    LogsManager.getInstance().log(analyticsItemsOf(cartData), LogType.ADD_TO_CART);
    moveTo(navigation, 'navigate', ScreenMap.ConfirmOrderScreenNL, { cartData, personalData, address });
  };

  return (
    <ContractStep
      navigation={navigation}
      page={page}
      blocks={Array.isArray(page.data) ? page.data : undefined}
      cartData={cartData}
      fallbackText="Address Details"
      summaryTestID={TEST_IDS.ADDRESSFORM}
      ownBlocks={{
        // The form stands where the content places this block. A page without it shows no form.
        [GET_ADDRESS_DETAILS]: (block) => (
          <AddressForm aemData={block as AddressBlock} onContinuePress={onContinuePress} />
        ),
      }}
    />
  );
}

type AddressBlock = AddressContent & { continueButtonLabel?: string };

/** What an earlier pass through this order has left, or the customer's profile. */
function heldAddress(): SelectedAddress | undefined {
  // One filled part is enough to count as an address: with only a city held, the form opens with
  // that city. If all four are empty or missing the result is undefined, which brings up the
  // search.
  const held: SelectedAddress | undefined = TemporaryMemory.getInstance().getPostpaidNLData()._addressInfo;
  return held?.postcode || held?.address2 || held?.city || held?.street ? held : undefined;
}

interface AddressFormProps {
  aemData: AddressBlock;
  onContinuePress(address: SelectedAddress): void;
}

/** The search by postcode, and then what it found, to check and to mend. */
function AddressForm({ aemData, onContinuePress }: AddressFormProps) {
  // The function is passed and not called, so React runs it once, on mount. From then on, found
  // decides between search and form and gives the form its starting values, while address follows
  // the edits.
  const [found, setFound] = useState(heldAddress);
  const [address, setAddress] = useState(found);
  const [isValid, setValid] = useState(false);

  // The addition is taken off before the address is kept, so neither the state nor TemporaryMemory
  // receives it. As found is left alone here, typing does not change the values that the form
  // started from.
  const onSelectedAddressChanged = ({ addition: _, ...selected }: SelectedAddress) => {
    setAddress(selected);
    TemporaryMemory.getInstance().setPostpaidNLAddressData(selected);
  };

  if (!found) {
    return (
      <FormPanel>
        <FindAddress
          aemData={aemData}
          onBillingAddressFormCompletion={(result) => {
            // The full result, addition included, goes to the form; the line after it keeps the
            // reduced copy for the next step.
            setFound(result);
            onSelectedAddressChanged(result);
          }}
        />
      </FormPanel>
    );
  }
  // Changing the address clears found alone, which brings the search back. The button stays
  // disabled until the form reports that its fields are valid.
  return (
    <FormPanel>
      <BillingAddressForm
        editable
        keyInAddresshide
        aemData={aemData}
        missingAddressInfo={found}
        billingAddressFormValidationStatusChange={setValid}
        onBillingAddressFormCompletion={onSelectedAddressChanged}
        onPressChangeAddress={() => setFound(undefined)}
      />
      <Button
        capitalize
        disabled={!isValid}
        accessibilityID={TEST_IDS.ADDRESSFORM_NL_BUTTON_CONTINUE}
        clickEvent={ScreenMap.ConfirmOrderScreenNL}
        onPress={() => onContinuePress(address ?? found)}
      >
        {aemData.continueButtonLabel}
      </Button>
    </FormPanel>
  );
}
