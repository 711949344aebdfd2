import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { GET_PERSONAL_DETAILS_CONTENT } from '@/common/constants/contentTypes';
import { LoginFlowIdentifier, ScreenIdentifierEnum } from '@/common/enums/journeys';
import { UserTypeIdentifier } from '@/common/enums/users';
import { getConfigJs } from '@/common/store/configJs';
import {
  PersonalDetailsForm,
  type PersonalDetailsFormResult,
} from '@/components/personalDetails/PersonalDetailsForm';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { useCustomer } from '@/state/user/useCustomer';
import { buyerOf, storeAddress, storeBuyer } from './buyer';
import { OrderStep } from './OrderStep';
import { resetToCheckout } from './resetToCheckout';
import { SelectedPlanBanner } from './SelectedPlanBanner';
import { useKeepNumberPage, usePersonalDetailsPage } from './stepPages';
import { useShippingReport } from './useShippingReport';

export interface PersonalDetailsScreenParams {
  /** One of `ScreenIdentifierEnum`. */
  screenIdentifier?: string;
  /** The buyer brings a number. */
  onPositiveButtonPress?: boolean;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    PersonalDetailsScreen: PersonalDetailsScreenParams;
  }
}

/** Asks who a new SIM with a plan is for. A buyer without an account chooses the password of one here. */
export function PersonalDetails({ navigation, route }: ScreenProps<'PersonalDetailsScreen'>) {
  const { screenIdentifier, onPositiveButtonPress: keepsNumber } = route.params ?? {};
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const bannerPage = useKeepNumberPage({ always: true });
  const page = usePersonalDetailsPage({ always: true });
  const isLoggedIn = useCustomer(({ isSignedIn }) => isSignedIn);
  const [address, setAddress] = useState<SelectedAddress>();
  useShippingReport();
  const isMigration = screenIdentifier === ScreenIdentifierEnum.UK_FMVNO_FLOW;
  const ownTitle = screenIdentifier === ScreenIdentifierEnum.SHIPPING_DETAILS_FORM ? 'simPortIn' : 'newSIM';

  const goOn = (form: PersonalDetailsFormResult) => {
    const userDetail = storeBuyer(buyerOf(form, UserTypeIdentifier.NEW_USER));
    storeAddress(address);
    if (isMigration) {
      const pageUrl = getConfigJs().fmvnoSimOrderCta?.orderDetailsCtaLink;
      moveTo(navigation, 'navigate', ScreenMap.FmvnoOrderDetailsPage, { pageUrl });
    } else if (keepsNumber) {
      dispatch(updateCurrentFlow(LoginFlowIdentifier.PREPAID));
      moveTo(navigation, 'navigate', ScreenMap.SimPortSimDetailsScreen, { userDetail, address });
    } else resetToCheckout(navigation, userDetail);
  };

  return (
    <OrderStep
      title={page.data?.header?.title || t(ownTitle)}
      page={page}
      banner={!isMigration && <SelectedPlanBanner blocks={bannerPage.data} />}
    >
      <PersonalDetailsForm
        screenIdentifier={screenIdentifier}
        labelData={page.data?.[GET_PERSONAL_DETAILS_CONTENT]}
        showPasswordFields={!isLoggedIn}
        asksEmail={!isLoggedIn}
        navigation={navigation}
        onSelectedAddressChanged={setAddress}
        onContinuePress={goOn}
      />
    </OrderStep>
  );
}
