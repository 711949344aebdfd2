import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { SIM_SWAP_MSISDN_VALIDATION_CODE } from '@/common/constants/errorCodes';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { useHeldBackKey } from '@/common/hooks/useHeldBackKey';
import {
  PersonalDetailsForm,
  type PersonalDetailsFormResult,
} from '@/components/personalDetails/PersonalDetailsForm';
import type { PersonalDetailsTexts } from '@/components/personalDetails/personalDetailsTexts';
import type { SelectedAddress } from '@/gateway/store/oldState';
import type { Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { submitPrfmSimSwapeRequest } from '@/state/apiMinor';
import type { ReplacementSimOrder } from '@/state/apiMinor/simReplacement';
import { getFullUserDetailsRequest } from '@/state/apiUser';
import { useSubmit } from '@/state/requests/useSubmit';
import { endJourney } from '../journey/endJourney';
import type { OrderReplacementData } from '../journey/replacementData';
import { SimSwapErrorPopup } from '../journey/SimSwapErrorPopup';

interface ShippingDetailsProps {
  navigation: Navigation;
  orderReplacementData: OrderReplacementData;
  texts?: PersonalDetailsTexts & { orderDetailsCtaLink?: string };
}

const { request_already_exist, already_requested_sim } = SIM_SWAP_MSISDN_VALIDATION_CODE;

const orderOf = (
  { msisdn, reason }: OrderReplacementData,
  values: PersonalDetailsFormResult,
  address: SelectedAddress,
): ReplacementSimOrder => ({
  customer: {
    contactNo: msisdn.name,
    contactEmail: values.txtEmailAddress,
    msisdn: msisdn.name,
    firstname: values.txtFirstName,
    lastname: values.txtLastName,
  },
  deliveryAddress: {
    address1: address.address1,
    address2: address.address2,
    address3: address.address3,
    town: address.city,
    county: address.addition,
    country: address.country,
    postcode: address.postcode,
    saveAsDefaultAddress: values.updateDeliveryAddress,
  },
  simSwapDetails: { reason: reason.value ?? '' },
});

/** Asks where the new card is to go, and orders it. */
export function ShippingDetails({ navigation, orderReplacementData, texts }: ShippingDetailsProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const logs = LogsManager.getInstance();
  const [address, setAddress] = useState<SelectedAddress>({});
  const [wasLookedUp, setLookedUp] = useState(false);
  const [isRefused, setRefused] = useState(false);
  const sent = useRef<ReplacementSimOrder>(undefined);
  useEffect(() => {
    dispatch(getFullUserDetailsRequest());
  }, []);

  const { submit, isSending } = useSubmit(submitPrfmSimSwapeRequest, {
    onSuccess() {
      endJourney(navigation, ScreenMap.SimSwapScreen, ScreenMap.SimSwapOrderConfirmation, {
        offerUrl: texts?.orderDetailsCtaLink,
        currentShippingDetails: sent.current,
      });
      logs.logSimSwapReplacementConfirmation(true);
    },
    onFailure({ code, message }) {
      setRefused(true);
      logs.logSimSwapReplacementConfirmation(
        false,
        code === request_already_exist ? already_requested_sim : message,
      );
    },
  });
  useHeldBackKey(isSending);
  function submitPrfm(values: PersonalDetailsFormResult) {
    const order = orderOf(orderReplacementData, values, address);
    if (!submit(order)) return;
    sent.current = order;
    logs.logSimSwapReplacementAddress(wasLookedUp);
  }

  return (
    <>
      <PersonalDetailsForm
        screenIdentifier={ScreenIdentifierEnum.SIM_SWAPE_FORM}
        labelData={texts}
        // The form's own words lead to a checkout, and here the button orders.
        buttonText={texts ? undefined : t('continueLabel')}
        orderReplacementData={orderReplacementData}
        navigation={navigation}
        onSelectedAddressChanged={setAddress}
        onSelectAddressLookup={(isFound) => isFound && setLookedUp(true)}
        onContinuePress={submitPrfm}
      />
      <SimSwapErrorPopup
        showModal={isRefused}
        onModalDismiss={() => setRefused(false)}
        navigation={navigation}
      />
    </>
  );
}
