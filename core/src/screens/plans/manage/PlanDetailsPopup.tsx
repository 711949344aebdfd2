import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Config } from '@/common/config/config';
import { tellFailure } from '@/common/errors/toasts';
import { PlanPopup } from '@/components/popups/PlanPopup';
import { getFeatureText } from '@/content/contentTexts';
import { fetchAllOfferDetails } from '@/content/offerDetails';
import { PopupCard, type PopupCardProps } from '@/screens/shop/popups/PopupCard';
import type { PlanRow } from '../planCard/planRow';
import { describePlan, hidesValidity, planCardOf } from '../planDetails';

type Offer = NonNullable<ReturnType<typeof describePlan>>;

/** What the content gives as validity where the number is missing. */
const bareUnits: unknown[] = ['Days', 'Dni', 'Tage', 'Lună'];

function dataOf({ isUnlimited, unlimitedLabel, allowanceList, displayPlanAndMinutes, data }: Offer) {
  if (isUnlimited) return unlimitedLabel;
  return allowanceList?.length ? getFeatureText(allowanceList, displayPlanAndMinutes) : data;
}

function daysOf(offer: Offer) {
  if (bareUnits.includes(offer.validity)) return undefined;
  return hidesValidity(offer, Config.countryCode) ? '' : offer.validity;
}

/** Which plan is explained. Its offer stays while the pop-up slides away. */
export function usePlanDetails() {
  const [offer, setOffer] = useState<Offer>();
  const [isVisible, setVisible] = useState(false);
  const isFocused = useIsFocused();
  // The offer may come when the customer has gone on.
  if (isVisible && !isFocused) setVisible(false);
  return {
    offer,
    isVisible,
    onClose: () => setVisible(false),
    async infoIconPressCallback(plan: Partial<PlanRow>) {
      if (!plan.offerId) return;
      const found = await fetchAllOfferDetails(plan.offerId);
      const details = found?.[0] ?? describePlan(plan);
      if (!details) return tellFailure();
      setOffer(details);
      setVisible(true);
    },
  };
}

interface PlanDetailsPopupProps {
  offer?: Offer;
  /** In place of the offer's own. */
  prices?: Pick<PopupCardProps, 'amount' | 'promotionPrice'>;
  isVisible: boolean;
  onClose(): void;
}

/** All that one of the number's plans holds. */
export function PlanDetailsPopup({ offer, prices, isVisible, onClose }: PlanDetailsPopupProps) {
  if (!offer) return null;
  return (
    <PlanPopup content name={offer.planName} isVisible={isVisible} onClose={onClose}>
      <PopupCard
        {...planCardOf(offer)}
        {...prices}
        data={dataOf(offer)}
        days={daysOf(offer)}
        onPressClose={onClose}
        style={atBottom}
      />
    </PlanPopup>
  );
}

const atBottom = { borderWidth: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 };
