import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { formatAmount } from '@/common/format/prices';
import type { Dynamic } from '@/common/types/dynamic';
import { getFeatureText } from '@/content/contentTexts';
import { fetchAllOfferDetails, type OfferDetail } from '@/content/offerDetails';
import { BuyPlanCardVertical } from '@/screens/shop/offers/BuyPlanCardVertical';
import { PopupCard } from '@/screens/shop/popups/PopupCard';
import { type CustomerProps, showCustomerGallery } from './customer';

const ids: Record<string, string[]> = {
  GB: ['110030', '110060'],
  DE: ['120015', '122025'],
};

function useOffers(country: string): OfferDetail[] {
  const [offers, setOffers] = useState<OfferDetail[]>([]);
  useEffect(() => {
    fetchAllOfferDetails(ids[country] ?? ids.GB!).then((found) => setOffers(found ?? []));
  }, []);
  return offers;
}

const priced = ({ appPromotionPrice, cost }: OfferDetail) => ({
  amount: formatAmount(appPromotionPrice ?? cost),
  promotionPrice: appPromotionPrice ? formatAmount(cost) : undefined,
});
const dataOf = (offer: OfferDetail) =>
  offer.isUnlimited ? offer.unlimitedLabel : getFeatureText(offer.allowanceList);

const countryOf = (data: Dynamic) => (data.plans[0]?.offerId?.startsWith('12') ? 'DE' : 'GB');
const isGerman = (data: Dynamic) => countryOf(data) === 'DE';
const nothing = () => {};

function Cards({ data }: CustomerProps) {
  const texts = isGerman(data)
    ? { expired: 'Abgelaufen', buy: 'Noch einmal kaufen', details: 'Details' }
    : { expired: 'Ended', buy: 'Buy again', details: 'details' };
  return (
    <View style={{ padding: 20, gap: 16 }}>
      {useOffers(countryOf(data)).map((offer, index) => (
        <BuyPlanCardVertical
          key={offer.id}
          planId={offer.id}
          productTags={offer.productTags}
          bannerText={offer.appPromotionMessage}
          headerText={offer.planName}
          expiredLabel={index ? undefined : texts.expired}
          data={dataOf(offer)}
          {...priced(offer)}
          days={offer.validity}
          description={offer.description}
          additionalOffersWithToolTipInfo={index ? undefined : offer.additionalOffersWithToolTipInfo}
          planDetailsList={offer.planInfo?.listPlanItem}
          showLabel={texts.details}
          buttonLabel={texts.buy}
          isSecondaryVariant={index === 0}
          onPressBuyPlan={nothing}
        />
      ))}
    </View>
  );
}

/** As the shop shows them: the plan that runs, one with a pill over it, one with its details open. */
function InTheShop({ data }: CustomerProps) {
  const isDe = isGerman(data);
  const [first, second] = useOffers(countryOf(data));
  if (!first || !second) return null;
  const shared = (offer: OfferDetail) => ({
    planId: offer.id,
    headerText: offer.planName,
    data: dataOf(offer),
    ...priced(offer),
    days: offer.validity,
    planDetailsList: offer.planInfo?.listPlanItem,
  });
  return (
    <View style={{ padding: 20 }}>
      <BuyPlanCardVertical
        {...shared(first)}
        newBannerText={isDe ? 'Ihr Tarif' : 'Your plan'}
        hideBuyButton
        style={{ marginBottom: 24 }}
      />
      <BuyPlanCardVertical
        {...shared(second)}
        isShopSecondaryVariant
        newBannerText={isDe ? 'Halber Preis' : 'Half price'}
        promotionPrice={formatAmount(20)}
        isGreyStyleForPromotionAmount
        isFullBuyButton
        hideSeparator
        buttonLabel={isDe ? 'kaufen' : 'buy'}
        productInfo={isDe ? 'Produktinformationsblatt' : 'Product information'}
        prodInfoFile={first.productInformationFile}
        style={{ marginBottom: 24 }}
      />
      <BuyPlanCardVertical
        {...shared(second)}
        promotionPrice={formatAmount(20)}
        appPromotionData="30GB"
        onAddToCart={nothing}
        addToCartLabel={isDe ? 'in den Warenkorb' : 'add to cart'}
        showLabel={isDe ? 'weniger' : 'less'}
        expandedPlanId={second.id}
        expandedTitle={second.detailsTitle}
        expandedList={second.planInfo?.listPlanItem}
        expandedFlagList={['US', 'AU', 'CA', 'CZ', 'FR']}
      />
    </View>
  );
}

function Details({ data }: CustomerProps) {
  return (
    <View style={{ padding: 20, gap: 16 }}>
      {useOffers(countryOf(data)).map((offer, index) => (
        <PopupCard
          key={offer.id}
          planId={offer.id}
          planData={index ? { ...offer, offerType: 'bolton' } : offer}
          variant="secondary"
          cardType="offer_plan"
          headerText={offer.planName}
          bannerText={offer.appPromotionMessage}
          data={dataOf(offer)}
          {...priced(offer)}
          days={offer.validity}
          planDetailsTitle={offer.planInfo?.title}
          planDetailsList={offer.planInfo?.listPlanItem}
          flagListTitle={offer.planInfo?.countryTitle}
          flagList={offer.planInfo?.countryList}
          buyButtonTitle={isGerman(data) ? 'Noch einmal kaufen' : 'Buy again'}
          onPressBuyPlan={nothing}
          onPressClose={nothing}
        />
      ))}
    </View>
  );
}

showCustomerGallery('Offers', [
  ['Cards', Cards],
  ['In the shop', InTheShop],
  ['Details', Details],
  [
    'An explanation',
    ({ navigation }) => (
      <View style={{ padding: 20 }}>
        <PopupCard
          ModalData={{
            infoPopupHeading: 'Extras',
            infoPopupContent:
              '<p>Switch extras on and off each month. You pay only for the months in which <b>they’re on</b>.</p><p><a href="/en/help.html">More about extras</a></p>',
            infoPopupCloseLabel: 'close',
          }}
          navigation={navigation}
          onPressClose={nothing}
        />
      </View>
    ),
  ],
]);
