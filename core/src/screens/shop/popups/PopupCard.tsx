import { InfoPopupCard, type InfoPopupCardProps } from './InfoPopupCard';
import { OfferPopupCard, type OfferPopupCardProps } from './OfferPopupCard';

export interface PopupCardProps extends OfferPopupCardProps, Omit<InfoPopupCardProps, 'ModalData'> {
  /** Texts to explain something; without them the card shows an offer. */
  ModalData?: InfoPopupCardProps['ModalData'];
}

/** What a pop-up shows of an offer, or explains. The pop-up itself is its caller's. */
export function PopupCard({ ModalData, closeLabel, navigation, ...offer }: PopupCardProps) {
  if (!ModalData) return <OfferPopupCard {...offer} />;
  const { onPressClose, bannerText, style } = offer;
  return (
    <InfoPopupCard
      ModalData={ModalData}
      closeLabel={closeLabel}
      navigation={navigation}
      onPressClose={onPressClose}
      bannerText={bannerText}
      style={style}
    />
  );
}
