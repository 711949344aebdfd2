import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import {
  DISCLAIMER_CTA,
  ESIM_ALERT_BANNER,
  GET_PAYMENT_METHODS_CONTENT,
} from '@/common/constants/contentTypes';
import { useLater } from '@/common/hooks/timers';
import { dispatch, type RootState } from '@/common/store/stateAccess';
import { fetchPaymentMethodsContentRequest } from '@/content/aemUser';
import { useContentPage } from '@/content/useContentPage';
import { getPaymentMethodsRequest } from '@/state/apiPurchase';
import { selectBillingType } from '@/state/purchase/prepaidCustomer';
import { useCustomer } from '@/state/user/useCustomer';
import type { AlertContent, DisclaimerContent, MethodsContent } from './methodsContent';
import { walletOf } from './wallet';

/** The back end hears of a new method from the payment provider, a moment after the app does. */
const UNTIL_BACK_END_KNOWS = 3000;

const requestList = () => void dispatch(getPaymentMethodsRequest());

/** The saved methods, and the texts of their page. */
export function useWallet() {
  const page = useContentPage(fetchPaymentMethodsContentRequest, { always: true, stays: true });
  const list = useSelector(({ apiPurchase }: RootState) => apiPurchase.paymentMethods);
  const isPrepaidUser = useCustomer(({ isPrepaid }) => isPrepaid);
  const userType = useSelector(selectBillingType)?.toLowerCase() ?? '';
  const [isRefreshing, setRefreshing] = useState(false);
  const { later } = useLater();

  // The pages that open from here change the list, and may be left in many ways.
  useFocusEffect(requestList);

  const content: MethodsContent = page.data?.[GET_PAYMENT_METHODS_CONTENT] ?? {};
  const alert: AlertContent | undefined = page.data?.[ESIM_ALERT_BANNER];
  const disclaimer: DisclaimerContent | undefined = page.data?.[DISCLAIMER_CTA];
  const reply = list.data?.paymentMethods;
  const awaitsFirstList = !reply && (list.status === 'idle' || list.status === 'loading');

  return {
    /** What fails to come leaves the screen with the app's own texts, or without methods. */
    isLoading: (!page.data && page.status === 'loading') || awaitsFirstList,
    hasNoList: !reply && list.status === 'failure',
    requestList,
    content,
    alert: alert?.showUserType?.includes(userType) ? alert.warningMessage : undefined,
    disclaimer: disclaimer?.title && disclaimer.description ? disclaimer : undefined,
    wallet: walletOf({ reply, content, isPrepaidUser, country: Config.countryCode }),
    isRefreshing,
    refreshPaymentMethods() {
      setRefreshing(true);
      later(UNTIL_BACK_END_KNOWS, () => {
        setRefreshing(false);
        requestList();
      });
    },
  };
}

export type WalletPage = ReturnType<typeof useWallet>;
