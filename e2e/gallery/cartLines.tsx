import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { ESIM_ALERT_BANNER, GET_ORDER_DETAILS_CONTENT } from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { Button } from '@/components/buttons/Button';
import { ContractSwitchPopup } from '@/components/order/ContractSwitchPopup';
import { ESimAlertBanner } from '@/components/order/ESimAlertBanner';
import { OrderDetailsPersonalDetails } from '@/components/order/OrderDetailsPersonalDetails';
import { OrderProgress } from '@/components/order/OrderProgress';
import { fetchOrderDetailContentRequest } from '@/content/aemPurchase';
import { fetchAllOfferDetails, type OfferDetail } from '@/content/offerDetails';
import { updateIsESIMSelected, updateTempAddressFmvno } from '@/gateway/store/oldActions';
import { CancelationModal } from '@/screens/checkout/lines/CancelationModal';
import { ExpandablePlanCheckout } from '@/screens/checkout/lines/ExpandablePlanCheckout';
import { InfoDisclaimerCard } from '@/screens/checkout/lines/InfoDisclaimerCard';
import { NlPlan } from '@/screens/checkout/lines/NlPlan';
import { SelectedCredit } from '@/screens/checkout/lines/SelectedCredit';
import { TopupSelectionCard } from '@/screens/checkout/lines/TopupSelectionCard';
import { AddVoucher } from '@/screens/checkout/vouchers/AddVoucher';
import { AddVoucherWithNameAndDiscount } from '@/screens/checkout/vouchers/AddVoucherWithNameAndDiscount';
import { PromotionNameList } from '@/screens/checkout/vouchers/PromotionNameList';
import { showCustomerGallery } from './customer';

const offerIds: Record<string, string[]> = {
  GB: ['110030', '115010'],
  DE: ['122025', '126300'],
  NL: ['130010', '135005'],
  FR: ['140030', '145005'],
  DK: ['150100', '155005'],
};
const amountList = [5, 10, 15, 20, 30, 50].map((amount) => ({ id: amount, amount }));
const nothing = () => {};

const usePage = () => useSelector(({ aemPurchase }: RootState) => aemPurchase.orderDetails);

/** As the checkout lays them out, with its texts. */
function InCheckout({ children }: { children: ReactNode }) {
  const dispatch = useDispatch();
  useEffect(() => void dispatch(fetchOrderDetailContentRequest()), []);
  return <View style={{ paddingHorizontal: 18, gap: 12 }}>{children}</View>;
}

function Plans() {
  const [offers, setOffers] = useState<OfferDetail[]>([]);
  const [removed, setRemoved] = useState<string>();
  const texts = usePage().data[GET_ORDER_DETAILS_CONTENT];
  useEffect(() => {
    fetchAllOfferDetails(offerIds[Config.countryCode ?? ''] ?? []).then((found) => setOffers(found ?? []));
  }, []);
  const items: Dynamic[] = offers.map(({ id, cost, boltonSetting }) => ({
    recurring: true,
    boltonSetting,
    product: { sku: id, price: { regularPrice: { amount: { value: cost } } } },
  }));
  return (
    <InCheckout>
      {offers.map((offer, index) => (
        <ExpandablePlanCheckout
          key={offer.id}
          planDetail={offer}
          title={offer.planName}
          planType={offer.offerType}
          amount={offer.appPromotionPrice ?? offer.cost}
          appPromotionAmount={offer.appPromotionPrice && offer.cost}
          bannerText={offer.appPromotionMessage}
          description={offer.additionalOffers}
          cartItems={items}
          isPlan={index === 0}
          isRenewableBoltonEnabled
          onRemove={() => setRemoved(offer.planName)}
        />
      ))}
      <ExpandablePlanCheckout isPlan isFreeSim planType="freeSim" title={texts?.freeSimLabel} amount={0} />
      <InfoDisclaimerCard messageText={texts?.missingInfoLabel} />
      {removed && (
        <CancelationModal
          planName={removed}
          aemContent={texts}
          onPressYes={() => setRemoved(undefined)}
          onPressNo={() => setRemoved(undefined)}
        />
      )}
    </InCheckout>
  );
}

const TopUps = () => (
  <InCheckout>
    <SelectedCredit
      amountList={amountList}
      defaultSelectedAmount={10}
      defaultSelectedCapAmount={30}
      autoTopup
      autoTopupSetDefault
      bannerText="10% extra credit"
      onSelectedAutoTopupChange={nothing}
      onRemovePress={nothing}
    />
    <TopupSelectionCard
      amountList={amountList}
      defaultSelectedAmount={10}
      onSelectedItem={nothing}
      onTopUpRemoved={nothing}
    />
    <NlPlan defaultSelectedAmount={20} onSelectedItem={nothing} onTopUpRemoved={nothing} />
  </InCheckout>
);

function Vouchers() {
  const [code, setCode] = useState('');
  const voucher = { grandTotalAmount: 10, onVoucherApplied: setCode, onRemoveVoucher: () => setCode('') };
  return (
    <InCheckout>
      <AddVoucher {...voucher} appliedVoucher={code} />
      <AddVoucher {...voucher} appliedVoucher="SAVE10" />
      <AddVoucherWithNameAndDiscount {...voucher} appliedVoucher="Half price for 6 months" discount={6.5} />
      <PromotionNameList promotionList={[{ appPromotionName: 'Welcome offer', discount: 2.5 }]} />
    </InCheckout>
  );
}

function Notices() {
  const dispatch = useDispatch();
  const page = usePage();
  const [isAsked, setAsked] = useState(false);
  useEffect(() => {
    dispatch(updateIsESIMSelected(true, 'Nimbus', 'X2'));
    const address = { fullFormattedAddress: '12 Orchard Lane, London, N1 4AB' };
    dispatch(updateTempAddressFmvno(address, { txtFirstName: 'Emma', txtLastName: 'Clarke' }));
  }, []);
  return (
    <InCheckout>
      <OrderProgress currentStep={2} orderDetails="Order details" confirmation="Confirmation" />
      <ESimAlertBanner aemContent={page.data[ESIM_ALERT_BANNER]} onPress={nothing} />
      <OrderDetailsPersonalDetails aemContent={page} />
      <Button onPress={() => setAsked(true)}>Switch to a contract</Button>
      <ContractSwitchPopup
        aemData={{
          logoPath: page.data[ESIM_ALERT_BANNER]?.icon,
          heading: 'From prepaid to a contract',
          description: 'You keep your number and your SIM. Your prepaid plan ends when the contract begins.',
          primaryCtaClickLabel: 'I agree',
          secondaryCtaClickLabel: 'Not now',
        }}
        showContractSwitchPopup={isAsked}
        setShowContractSwitchPopup={setAsked}
        onPressAgree={nothing}
      />
    </InCheckout>
  );
}

showCustomerGallery('Lines of the cart', [
  ['Plans', Plans],
  ['Top-ups', TopUps],
  ['Vouchers', Vouchers],
  ['Notices', Notices],
]);
