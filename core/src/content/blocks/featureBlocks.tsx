import { type ComponentType, useEffect, useState } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { loadCode } from '@/common/device/loadCode';
import type { Dynamic } from '@/common/types/dynamic';
import type { OfferDetail } from '@/content/offerDetails';
import type { Navigation } from '@/navigation/moveTo';
import { crashReports } from '@/platform/vendors/crashReports';
import type { RequestStatus } from '@/state/requests/requestRecords';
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
    Pick<BlockPage, 'identifier' | 'params' | 'aemContent' | 'userSessionResponse' | 'onBuyPress'> & {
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
  /** After an order: the one banner of the block whose turn it is. */
  DashboardDynamicBanner: Placed & {
    aemContent: Dynamic;
    rafProps: Dynamic;
    getCustomerRaf: Dynamic;
    getCustomerRafDetails: Dynamic;
    earnNowCTA(): void;
    isActivePlan: boolean;
    currentBannerSequence?: number | string;
  };
  DeleteAccountComponent: Placed & { aemData: Dynamic };
}

type BlockName = keyof FeatureBlocks;

/** The code of a block, which loads once. */
interface BlockCode {
  load(): Promise<unknown>;
  Block?: ComponentType<Dynamic>;
}

const registered: Partial<Record<BlockName, BlockCode>> = {};

/**
 * Makes the block of a feature known: `load` imports the module that exports it under its name, when a page first
 * needs it. One that isn't known shows nothing.
 */
export function registerBlock<Name extends BlockName>(
  name: Name,
  load: () => Promise<Record<NoInfer<Name>, ComponentType<FeatureBlocks[NoInfer<Name>]>>>,
): void {
  let loading: Promise<unknown> | undefined;
  const code: BlockCode = {
    load() {
      loading ??= loadCode(load).then(
        (module) => {
          code.Block = module[name];
        },
        (error) => {
          loading = undefined;
          crashReports.recordError(error, 'content block');
          throw error;
        },
      );
      return loading;
    },
  };
  registered[name] = code;
}

const isAtHand = (name: BlockName) => !registered[name] || Boolean(registered[name].Block);

/**
 * Loads the code of blocks. A screen that knows what its page holds calls it beside `useContentPage` and hands both to
 * `Screen`: code and page then travel side by side, and the page appears in one piece.
 */
export function useBlockCode(...names: BlockName[]) {
  const [status, setStatus] = useState<RequestStatus>(() => (names.every(isAtHand) ? 'success' : 'loading'));
  useEffect(() => {
    if (status !== 'loading') return;
    Promise.all(names.map((name) => registered[name]?.load())).then(
      () => setStatus('success'),
      () => setStatus('failure'),
    );
  }, [status]);
  return { status, data: status === 'success', retry: () => setStatus('loading') };
}

/** Not `lazy`: React would hold a block back for up to 300 ms after its code has come. */
function FeatureBlock({ name, inputs }: { name: BlockName; inputs: object }) {
  const Block = useBlockCode(name).data ? registered[name]?.Block : undefined;
  return Block ? <Block {...inputs} /> : null;
}

/** Draws the block of a feature. Outside `renderAEMUI` it needs a `Guard` around it. */
export const drawFeature = <Name extends BlockName>(name: Name, inputs: FeatureBlocks[Name]) => (
  <FeatureBlock key={name} name={name} inputs={inputs} />
);
