import { fetchMobileOperatorChoiceRequest } from '@/content/aemPurchase';
import { fetchNewSimPersonalDetailsContentRequest } from '@/content/aemUser';
import { useContentPage } from '@/content/useContentPage';
import { urlConstants } from '@/gateway/urls';

/* The content pages that more than one step reads. */

export const useKeepNumberPage = (options?: { always: boolean }) =>
  useContentPage(
    ({ aemPurchase }) => aemPurchase.mobileOperatorChoice,
    urlConstants.FETCH_MOBILE_OPERATOR_CHOICE_URL,
    fetchMobileOperatorChoiceRequest,
    options,
  );

export const usePersonalDetailsPage = (options?: { always: boolean }) =>
  useContentPage(
    ({ aemUser }) => aemUser.newSimPersonalDetails,
    urlConstants.FETCH_NEW_SIM_PERSONAL_DETAILS_CONTENT_URL,
    fetchNewSimPersonalDetailsContentRequest,
    options,
  );
