import { LogsManager } from '@/analytics/LogsManager';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import type { ContractOffer, OrderedContract } from '@/screens/orders/dutchContract/contractOrder';
import type { ConfiguratorProps, RenewedContract } from './configuratorParams';
import type { Catalogue, Contract } from './contract';
import type { Summary } from './summary';

interface Order {
  msisdn: string;
  catalogue: Catalogue;
  contract: Contract;
  bundle: ContractOffer;
  summary: Summary;
  isBusiness: boolean;
}

const orderedContract = ({ msisdn, contract, bundle, summary, ...order }: Order): OrderedContract => ({
  msisdn,
  offerDetails: [{ ...bundle, isEnable: true }],
  addOnsArray: contract.orderedAddOns,
  orderItems: { bundleId: bundle.offerId, addons: contract.orderedAddOns.map(({ offerId }) => offerId) },
  businessSubscription: order.isBusiness,
  productList: summary.productList,
  selectedDuration: contract.months,
  promoDiscountLabel: order.catalogue.content.summary.promoLabel,
});

export function startNewContract({ navigation }: ConfiguratorProps, order: Order) {
  moveTo(navigation, 'navigate', ScreenMap.PersonalDetailsScreenNL, {
    cartData: {
      ...orderedContract(order),
      grandTotalAmount: order.summary.grandTotalAmount,
      selectedContract: order.contract.option,
    },
  });
  LogsManager.getInstance().logPreToPostStart(true);
}

export function startRenewal({ navigation, route }: ConfiguratorProps, order: Order) {
  const { analyticsData, isNotification, selectedPromotionLog } = route.params ?? {};
  const { catalogue, contract, bundle } = order;
  const cartData: RenewedContract = {
    ...orderedContract(order),
    retentionDetails: catalogue.renewal?.details,
    selectedContractTitle: contract.option?.title ?? '',
  };
  moveTo(navigation, 'navigate', ScreenMap.RetentionContractSummaryScreen, {
    cartData,
    retentionUserGiftPromo: contract.gift,
    postPaidNlAemContent: catalogue.content.configurator,
    analyticsData,
    isNotification,
    selectedPromotionLog,
  });
  const logs = LogsManager.getInstance();
  if (isNotification || analyticsData) {
    logs.logInboxRetentionStart(isNotification, analyticsData, contract.option?.title);
  }
  logs.logRetentionStart(true, { ...selectedPromotionLog }, bundle);
}
