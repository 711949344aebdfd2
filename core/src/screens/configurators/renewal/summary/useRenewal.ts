import { LogsManager } from '@/analytics/LogsManager';
import { tellFailure } from '@/common/errors/toasts';
import { useHeldBackKey } from '@/common/hooks/useHeldBackKey';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { fetchActivateRetentionRequest } from '@/state/apiPurchase';
import { useSubmit } from '@/state/requests/useSubmit';
import type { RenewalOrder } from './renewalOrder';

export type SummaryScreenProps = ScreenProps<'RetentionContractSummaryScreen'>;

/** Renews the contract, and thanks the customer only once the back end has taken it. */
export function useRenewal({ navigation, route }: SummaryScreenProps, cartData: RenewalOrder) {
  const { retentionUserGiftPromo, isNotification, analyticsData, selectedPromotionLog } = route.params ?? {};
  const [offer] = cartData.offerDetails;
  const logs = LogsManager.getInstance();

  const { submit, isSending } = useSubmit(fetchActivateRetentionRequest, {
    onSuccess() {
      moveTo(navigation, 'navigate', ScreenMap.RetentionOrderSubmittedScreen, {
        cartData,
        retentionUserGiftPromo,
      });
      if (isNotification || analyticsData) {
        logs.logInboxRetentionCompleted(isNotification, analyticsData, cartData.selectedContractTitle);
      }
      logs.logRetentionComplete(true, { ...selectedPromotionLog }, offer);
    },
    onFailure({ kind, code }) {
      // The record's message is the app's own, for whoever reads the records.
      tellFailure({ kind, code });
      logs.logRetentionComplete(false, { ...selectedPromotionLog }, offer);
    },
  });

  useHeldBackKey(isSending);

  const renew = () =>
    submit({
      msisdn: cartData.msisdn,
      addons: cartData.addOnsArray?.map(({ offerId }) => offerId) ?? [],
      contractId: cartData.retentionDetails?.contractId ?? undefined,
      offerId: offer?.offerId ?? '',
    });
  return { renew, isSending };
}
