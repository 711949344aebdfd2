import { useSelector } from 'react-redux';
import { GET_PERSONAL_DETAILS } from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import { fetchShippingDetailSimswapeRequest } from '@/content/aemMinor';
import { useContentPage } from '@/content/useContentPage';
import type { ScreenProps } from '@/navigation/moveTo';
import { JourneyPage, JourneySteps } from '../journey/JourneyPage';
import type { OrderReplacementData } from '../journey/replacementData';
import { useReplacementTitle } from './eSimReplacement';
import { ShippingDetails } from './ShippingDetails';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    SimSwapShippingDetails: { offerUrl?: string; orderReplacementData?: OrderReplacementData };
  }
}

/** The last step to a replacement that comes by post. */
export function SimSwapShippingDetails({ navigation, route }: ScreenProps<'SimSwapShippingDetails'>) {
  const { offerUrl, orderReplacementData } = route.params ?? {};
  const page = useContentPage(fetchShippingDetailSimswapeRequest, { input: offerUrl });
  const title = useReplacementTitle(orderReplacementData?.eSimEnabledForFmvnoESimReplacement);
  const isSending = useSelector(({ apiMinor }: RootState) => apiMinor.submitPrfm.status === 'loading');
  return (
    <JourneyPage
      title={title}
      // Without its page the form has the app's own words.
      page={page.status === 'failure' ? undefined : page}
      isBusy={isSending}
    >
      <JourneySteps page={page} />
      {orderReplacementData && (
        <ShippingDetails
          navigation={navigation}
          orderReplacementData={orderReplacementData}
          texts={page.data?.[GET_PERSONAL_DETAILS]}
        />
      )}
    </JourneyPage>
  );
}
