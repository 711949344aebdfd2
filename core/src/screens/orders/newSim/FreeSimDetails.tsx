import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { GET_PERSONAL_DETAILS_CONTENT, GET_PROGRESS_STEP } from '@/common/constants/contentTypes';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { PlanType } from '@/common/enums/plans';
import { UserTypeIdentifier } from '@/common/enums/users';
import { isUserLoggedIn, userHasAttachedMsisd } from '@/common/user/userState';
import { OrderProgressStep, type ProgressStepContent } from '@/components/order/OrderProgressStep';
import {
  PersonalDetailsForm,
  type PersonalDetailsFormResult,
} from '@/components/personalDetails/PersonalDetailsForm';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { plansInCart } from '@/state/cart/cartRules';
import { useCustomer } from '@/state/user/useCustomer';
import { buyerOf, storeAddress, storeBuyer } from './buyer';
import { OrderStep } from './OrderStep';
import { resetToCheckout } from './resetToCheckout';
import { usePersonalDetailsPage } from './stepPages';
import { useShippingReport } from './useShippingReport';

export interface FreeSimDetailsParams {
  /** The checkout's total, in major units. */
  amt?: number;
  /** The buyer brings a number. */
  onPositiveButtonPress?: boolean;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    FreeSimDetailsScreen: FreeSimDetailsParams;
  }
}

/** A top-up that repeats is paid from an account. */
const needsAccount = () =>
  !isUserLoggedIn() &&
  Boolean(plansInCart().find(({ offerType }) => offerType === PlanType.FREE_SIM_TOP_UP)?.recurring);

/** Asks who a free SIM is for, and where it goes. */
export function FreeSimDetails({ navigation, route }: ScreenProps<'FreeSimDetailsScreen'>) {
  const { amt = 0, onPositiveButtonPress: keepsNumber } = route.params ?? {};
  const { t } = useTranslation();
  const page = usePersonalDetailsPage();
  const progress: ProgressStepContent | undefined = page.data?.[GET_PROGRESS_STEP];
  const isLoggedIn = useCustomer(({ isSignedIn }) => isSignedIn);
  const showPasswordFields = useSelector(needsAccount);
  const [address, setAddress] = useState<SelectedAddress>();
  useShippingReport();

  const goOn = (form: PersonalDetailsFormResult) => {
    if (keepsNumber) {
      moveTo(navigation, 'navigate', ScreenMap.SimPortSimDetailsScreen, { userDetail: form, address });
      return;
    }
    const isPaid = amt > 0;
    storeBuyer(buyerOf(form, isPaid ? UserTypeIdentifier.NEW_USER : UserTypeIdentifier.REGISTERED));
    storeAddress(address);
    if (isPaid || (isUserLoggedIn() && !userHasAttachedMsisd())) resetToCheckout(navigation);
    else moveTo(navigation, 'navigate', ScreenMap.OrderDetailScreen);
  };

  return (
    <OrderStep title={page.data?.header?.title || t('personalDetails')} page={page}>
      {progress && (
        <OrderProgressStep dataArray={progress.pageLinks} activeIndex={progress.activeStepIndex} />
      )}
      <PersonalDetailsForm
        screenIdentifier={ScreenIdentifierEnum.FREE_SIM_DETAILS_FORM}
        labelData={page.data?.[GET_PERSONAL_DETAILS_CONTENT]}
        showPasswordFields={showPasswordFields}
        asksEmail={!isLoggedIn}
        buttonText={t('Continue')}
        navigation={navigation}
        onSelectedAddressChanged={setAddress}
        onContinuePress={goOn}
      />
    </OrderStep>
  );
}
