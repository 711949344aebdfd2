import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { GET_PERSONAL_DETAILS_CONTENT_NL } from '@/common/constants/contentTypes';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { TEST_IDS } from '@/components/testIds';
import { fetchNewSimPersonalDetailsContentRequest } from '@/content/aemUser';
import { useContentPage } from '@/content/useContentPage';
import type { PersonalDetails } from '@/gateway/graphql/documents/profile';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { ContractStep } from '@/screens/orders/dutchContract/ContractStep';
import { analyticsItemsOf } from '@/screens/orders/dutchContract/contractOrder';
import { saveJourneyDataRequest } from '@/state/apiPurchase';
import { getFullUserDetailsRequest } from '@/state/apiUser';
import { useAsk } from '@/state/requests/useAsk';
import { customer } from '@/state/user/customer';
import { PersonalDetailsFormV2, type SignerBlock } from './dutch/details/PersonalDetailsFormV2';
import {
  holdSigner,
  journeyProduct,
  knownSigner,
  personalDataOf,
  proposeAddress,
  type Signer,
} from './dutch/details/signer';

/** The first step of the order of a Dutch contract: who signs it. */
export function PersonalDetailsScreenNL({ navigation, route }: ScreenProps<'PersonalDetailsScreenNL'>) {
  const { cartData } = route.params ?? {};
  const isBusiness = Boolean(cartData?.businessSubscription);
  const dispatch = useDispatch();
  const page = useContentPage(fetchNewSimPersonalDetailsContentRequest, { always: true });
  const [held] = useState(() => TemporaryMemory.getInstance().getPostpaidNLData());
  const [profile, setProfile] = useState<PersonalDetails>();
  // The record stays as it is: the cart reads the customer's age there.
  const askForProfile = useAsk(getFullUserDetailsRequest, {
    onSuccess({ data }) {
      if (!data?.getPersonalDetails) return;
      setProfile(data.getPersonalDetails);
      proposeAddress(data.getPersonalDetails);
    },
  });

  const saveJourney = () => {
    const product = cartData && journeyProduct(cartData);
    if (product) dispatch(saveJourneyDataRequest({ msisdn: cartData.msisdn, product }));
  };
  useEffect(() => {
    askForProfile();
    LogsManager.getInstance().log(analyticsItemsOf(cartData), LogType.CHECKOUT_DETAILS);
  }, []);
  useEffect(saveJourney, [cartData]);

  const onContinuePress = (signer: Signer) => {
    if (!cartData || !navigation.isFocused()) return;
    const personalData = personalDataOf(signer, isBusiness);
    const { txtFirstName: firstName, txtLastName: lastName } = personalData.personalDetailsInfo;
    holdSigner(signer);
    customer.buyerEntered({ firstName, lastName });
    moveTo(navigation, 'navigate', ScreenMap.AddressScreenNl, { cartData, personalData });
    saveJourney();
  };

  return (
    <ContractStep
      navigation={navigation}
      page={page}
      blocks={page.dataArray}
      cartData={cartData}
      fallbackText="Address Details"
      summaryTestID={TEST_IDS.PERSONALDETAILSNL}
      ownBlocks={{
        [GET_PERSONAL_DETAILS_CONTENT_NL]: (block) => (
          <PersonalDetailsFormV2
            block={block as SignerBlock}
            known={knownSigner(held, profile, block.frmFields?.titleOptions)}
            isBusiness={isBusiness}
            phone={cartData?.msisdn}
            onContinuePress={onContinuePress}
          />
        ),
      }}
    />
  );
}
