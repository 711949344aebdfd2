import { useState } from 'react';
import { useSelector } from 'react-redux';
import { GET_DASHBOARD_SIM_REGISTER_ALERT } from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { LegalRegistrationPopup } from '@/components/popups/LegalRegistrationPopup';
import type { OfferDetail } from '@/content/offerDetails';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { type AltPlanConfigs, UpSellCartPopup } from '../popups/UpSellCartPopup';
import { mustRegisterFirst } from './mustRegisterFirst';

interface OfferGates {
  navigation?: Navigation;
  /** Gets the offer that has passed the gates. */
  onBuy?(offer: OfferDetail): void;
  altPlanConfigs?: AltPlanConfigs;
}

/**
 * What stands between a buy button and the cart: the registration of a French SIM, and the proposal of a better
 * offer. Draw `popups` once, and buy in the way that has the gates you need.
 */
export function useOfferGates({ navigation, onBuy, altPlanConfigs }: OfferGates = {}) {
  const [open, setOpen] = useState<'registration' | 'upsell'>();
  const [picked, setPicked] = useState<OfferDetail>();
  const { afterClosing, onDismiss } = useAfterClosing();
  const alert = useSelector(
    ({ aemOffers }: RootState) => aemOffers.roVeririDashboard.data?.[GET_DASHBOARD_SIM_REGISTER_ALERT],
  );
  const close = () => setOpen(undefined);

  /** The French gate alone: runs `goOn`, or asks for the registration. */
  const ifRegistered = (goOn: () => void) => (mustRegisterFirst() ? setOpen('registration') : goOn());

  /** The proposal alone; an offer without a pairing is bought at once. */
  const buyWithUpsell = (offer: OfferDetail) => {
    if (!offer.alternateOfferFragmentBean?.alternateProduct) {
      onBuy?.(offer);
      return;
    }
    setPicked(offer);
    setOpen('upsell');
  };

  const register = () => {
    afterClosing(() =>
      moveTo(navigation ?? navigationRef, 'navigate', ScreenMap.legalRegistrationPersonalDetails),
    );
    close();
  };

  return {
    ifRegistered,
    buyWithUpsell,
    /** Both gates, for the button of a card. */
    buy: (offer: OfferDetail) => ifRegistered(() => buyWithUpsell(offer)),
    /** The French gate, for the button of a pop-up. */
    buyWithoutUpsell: (offer: OfferDetail) => ifRegistered(() => onBuy?.(offer)),
    popups: (
      <>
        <LegalRegistrationPopup
          isVisible={open === 'registration'}
          aemDashboardSIMRegisterAlert={alert}
          onPressClose={close}
          onPressNavigationButton={register}
          onDismiss={onDismiss}
        />
        {picked?.alternateOfferFragmentBean && (
          <UpSellCartPopup
            showUpsellPopup={open === 'upsell'}
            setShowUpsellPopup={close}
            originalOffer={picked}
            alternateOffer={picked.alternateOfferFragmentBean}
            altPlanConfigs={altPlanConfigs}
            onBuyPress={(offer) => afterClosing(() => onBuy?.(offer))}
            onDismiss={onDismiss}
          />
        )}
      </>
    ),
  };
}
