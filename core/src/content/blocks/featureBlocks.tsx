import { type ComponentType, lazy } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { loadCode } from '@/common/device/loadCode';
import type { Dynamic } from '@/common/types/dynamic';
import type { OfferDetail } from '@/content/offerDetails';
import type { Navigation } from '@/navigation/moveTo';
import type { BlockPage, BlockParams } from './blockPage';

interface Placed {
  navigation: Navigation;
}

interface Selling {
  onBuyPress(offer: OfferDetail): void;
  /** Called for offers that have a page of their own, with the offer's place in the block. */
  onShowPress(offer: OfferDetail, index: number): void;
}

type TopUp = (amount: { amount: number }) => void;

/** Blocks that belong to a feature, and what each is given. */
export interface FeatureBlocks {
  // The shop
  TabsOfferPlansList: Placed &
    Pick<BlockPage, 'identifier' | 'params' | 'aemContent' | 'userSessionResponse'> & {
      dataObject: Dynamic;
    };
  OfferPlanListComponent: Placed &
    Selling &
    Pick<BlockPage, 'identifier' | 'params'> & {
      /** None when the customer is not meant to see the offers. */
      dataObject?: Dynamic;
      headerTextStyle: TextStyle;
      onExplorePress(): void;
    };
  TopUpCardComponent: Placed & {
    aemContent: Dynamic;
    params: BlockParams;
    onBuy: TopUp;
    onAddToCart: TopUp;
  };
  ShopBuyUpsellingCard: Placed & { aemData: Dynamic; isEmptyCartScreen: boolean };
  HeroProductBanner: Placed & {
    aemContent: Dynamic;
    plansObject?: Dynamic;
    identifier: string;
    onBuyPress(offer: OfferDetail): void;
  };
  PromoSummary: { promoSummaryData: Dynamic };
  PlanBenefits: Placed & { planBenefitsData: Dynamic };
  HeroBanner: { data: Dynamic };
  ProductCardList: Selling & {
    data: Dynamic;
    showBorder?: boolean;
    isPrimary?: boolean;
    isCollapsible?: boolean;
  };
  TrustPilotCustomerReviews: { aemReviews: Dynamic };
  trustPilotRatings: Placed & { aemContent: Dynamic };

  // Help and news
  ContactUs: { data: Dynamic };
  FAQs: Placed & { faqData: Dynamic; offerUrl?: string; mainContainerStyle?: ViewStyle };
  Faqs: { data: Dynamic };
  NewsLetterCard: Placed & { aemData: Dynamic; params: BlockParams };

  // Abroad
  RoamingRateFinderComp: Placed & { roamingRateFinderContent: Dynamic; params: BlockParams };
  SelectCountry: Placed & { data: Dynamic };

  // The account
  DashboardFreeSimBanner: Placed & { aemContent: Dynamic; isPrepaid: boolean };
  DeleteAccountComponent: Placed & { aemData: Dynamic };
}

type BlockName = keyof FeatureBlocks;

const registered: Partial<Record<BlockName, unknown>> = {};

/**
 * Makes the block of a feature known: `load` imports the module that exports it under its name, when a page first
 * shows it. One that isn't known shows nothing.
 */
export function registerBlock<Name extends BlockName>(
  name: Name,
  load: () => Promise<Record<NoInfer<Name>, ComponentType<FeatureBlocks[NoInfer<Name>]>>>,
): void {
  registered[name] = lazy(async () => ({ default: (await loadCode(load))[name] }));
}

/** Draws the block of a feature. Outside `renderAEMUI` it needs a `Guard` around it. */
export function drawFeature<Name extends BlockName>(name: Name, inputs: FeatureBlocks[Name]) {
  const Block = registered[name] as ComponentType<FeatureBlocks[Name]> | undefined;
  return Block ? <Block {...inputs} /> : null;
}
