import { FR, GB } from '@/common/constants/countries';
import { PlanType } from '@/common/enums/plans';
import { formatAmount } from '@/common/format/prices';
import type { Dynamic } from '@/common/types/dynamic';
import { Modal } from '@/components/modal/Modal';
import { CountriesDisplayPopup } from '@/components/popups/CountriesDisplayPopup';
import { cartOperation } from '@/components/purchase/cartOperation';
import { getFeatureText } from '@/content/contentTexts';
import { PopupCard } from '@/screens/shop/PopupCard';
import { hideModal } from '../actions/details';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';
import type { DashboardView } from '../model/view';

function dataOf(offer: Dynamic, { unlimitedDataMinutesLabels: labels }: DashboardView['configJs']): string {
  const { isUnlimited, isUnlimitedMinutes, allowanceList, displayPlanAndMinutes } = offer;
  return (
    (isUnlimitedMinutes && labels?.minutes?.app) ||
    (isUnlimited && (labels?.data?.app || offer.unlimitedLabel)) ||
    (allowanceList?.length ? getFeatureText(allowanceList, displayPlanAndMinutes) : offer.data)
  );
}

const isAboveZero = (cost: unknown) => Number.parseFloat(String(cost ?? '').replace(',', '.')) > 0;

function pricesOf({ cost, appPromotionPrice }: Dynamic) {
  if (appPromotionPrice) {
    return { promotionPrice: formatAmount(cost), amount: formatAmount(appPromotionPrice) };
  }
  return { amount: isAboveZero(cost) ? formatAmount(cost) : undefined };
}

function daysOf(offer: Dynamic, country: string, configJs: DashboardView['configJs']): string {
  if (offer.offerType === PlanType.BOLT_ON && country === GB) return '';
  return offer.validity || configJs.generalLabels?.monthLabel || '';
}

/** Until a French SIM is registered, its time to do so may run out; then nothing can be bought for it. */
const mustRegisterFirst = ({ country, legalRegistration }: DashboardView) =>
  country === FR && legalRegistration?.daysLeft === 0 && !legalRegistration.isLegalRegistered;

/** An offer with all it holds, to be bought from here. */
export function PlanDetails() {
  const model = useDashboardModel();
  const { latest, set, navigation } = model;
  const { offer, isVisible, configJs, country, buyLabel } = useDashboard((view) => ({
    offer: view.planDetail,
    isVisible: view.planDetailVisible,
    configJs: view.configJs,
    country: view.country,
    buyLabel: view.blocks.plans?.expiredPlanBuyLabel,
  }));
  const info = offer.planInfo ?? {};
  const richItems = info.listPlanItemRichText?.length ? info.listPlanItemRichText : undefined;

  const close = () => hideModal(model);
  const buy = () => {
    // The pop-up takes a moment to go, and a second press would buy twice.
    if (!latest().planDetailVisible) return;
    set({ planDetailVisible: false });
    if (mustRegisterFirst(latest())) {
      set({ legalRegPopupVisible: true });
      return;
    }
    void cartOperation(offer, navigation);
  };
  const showCountries = () => set({ planDetailVisible: false, countriesPopupVisible: true });

  return (
    <Modal name={offer.planName} isVisible={isVisible} onClose={close}>
      <PopupCard
        planId={offer.id || ''}
        planData={offer}
        cardType={PlanType.OFFER_PLAN}
        headerText={offer.planName || ''}
        description={offer.planName || ''}
        data={dataOf(offer, configJs)}
        {...pricesOf(offer)}
        days={daysOf(offer, country, configJs)}
        planDetailsTitle={info.title}
        planDetailsList={richItems ?? info.listPlanItem ?? []}
        isListPlanItemRichText={Boolean(richItems)}
        flagListTitle={info.countryTitle}
        flagList={info.countryList}
        buyButtonTitle={buyLabel}
        variant={configJs.boltonConfigs?.boltonsPopupVariation}
        onPressClose={close}
        onPressBuyPlan={buy}
        onPressHtmlLink={showCountries}
      />
    </Modal>
  );
}

/** The countries that an offer reaches. Closed, it gives way to the offer again. */
export function PlanCountries() {
  const { latest, set } = useDashboardModel();
  const { planItem, isVisible } = useDashboard(({ planDetail, countriesPopupVisible }) => ({
    planItem: planDetail,
    isVisible: countriesPopupVisible,
  }));
  const close = () => {
    if (latest().countriesPopupVisible) set({ countriesPopupVisible: false, planDetailVisible: true });
  };
  return <CountriesDisplayPopup visible={isVisible} planItem={planItem} onClose={close} />;
}
