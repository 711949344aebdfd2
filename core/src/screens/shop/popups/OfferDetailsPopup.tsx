import { useState } from 'react';
import { PlanType } from '@/common/enums/plans';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { PlanPopup } from '@/components/popups/PlanPopup';
import { useConfigJs } from '@/content/configJs';
import type { OfferDetail } from '@/content/offerDetails';
import { offerTexts } from '../offers/offerTexts';
import { PopupCard } from './PopupCard';

interface OfferDetailsPopupProps {
  /** It opens when it gets one. */
  offer?: OfferDetail;
  /** Without it nothing can be bought here. */
  buyLabel?: string;
  hideValidity?: boolean;
  /** It has gone, whichever way: forget the offer. */
  onClose(): void;
  /** Called once it has gone. */
  onBuy(offer: OfferDetail): void;
}

/** Everything about an offer that has no page of its own. */
export function OfferDetailsPopup({ offer, ...props }: OfferDetailsPopupProps) {
  return offer ? <OpenPopup {...props} offer={offer} /> : null;
}

function OpenPopup({
  offer,
  buyLabel,
  hideValidity,
  onClose,
  onBuy,
}: OfferDetailsPopupProps & { offer: OfferDetail }) {
  const [isVisible, setVisible] = useState(true);
  const { afterClosing, onDismiss } = useAfterClosing();
  const { unlimitedDataMinutesLabels, boltonConfigs } = useConfigJs();
  const { price, struckPrice, data, struckData } = offerTexts(offer, 'planPopup', unlimitedDataMinutesLabels);
  const { planInfo } = offer;
  const hide = () => setVisible(false);

  return (
    <PlanPopup
      content
      name={offer.planName}
      isVisible={isVisible}
      onClose={hide}
      onDismiss={() => {
        onClose();
        onDismiss();
      }}
    >
      <PopupCard
        planId={offer.id ?? ''}
        planData={offer}
        cardType={PlanType.OFFER_PLAN}
        headerText={offer.planName}
        bannerText={offer.appPromotionMessage}
        data={struckData ?? data}
        appPromotionData={data}
        isPromotionData={struckData !== undefined}
        amount={price}
        promotionPrice={struckPrice}
        days={hideValidity ? undefined : offer.validity}
        planDetailsTitle={planInfo?.title}
        planDetailsList={planInfo?.listPlanItem}
        flagListTitle={planInfo?.countryTitle}
        flagList={planInfo?.countryList}
        buyButtonTitle={buyLabel}
        variant={boltonConfigs?.boltonsPopupVariation}
        onPressClose={hide}
        onPressBuyPlan={() => {
          afterClosing(() => onBuy(offer));
          hide();
        }}
        style={atBottom}
      />
    </PlanPopup>
  );
}

const atBottom = { borderWidth: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 };
