import { renderHook, waitFor } from '@testing-library/react-native';
import { type FeatureBlocks, useBlockCode } from '@/content/blocks/featureBlocks';
import './contentBlocks';

/** The compiler asks for each. */
const blocks: Record<keyof FeatureBlocks, true> = {
  TabsOfferPlansList: true,
  OfferPlanListComponent: true,
  TopUpCardComponent: true,
  ShopBuyUpsellingCard: true,
  HeroProductBanner: true,
  PromoSummary: true,
  PlanBenefits: true,
  HeroBanner: true,
  ProductCardList: true,
  TrustPilotCustomerReviews: true,
  trustPilotRatings: true,
  ContactUs: true,
  FAQs: true,
  Faqs: true,
  NewsLetterCard: true,
  RoamingRateFinderComp: true,
  SelectCountry: true,
  DashboardFreeSimBanner: true,
  DashboardDynamicBanner: true,
  DeleteAccountComponent: true,
};

test.each(Object.keys(blocks) as (keyof FeatureBlocks)[])(
  'a page can show the block %s',
  async (name) => {
    const seen: string[] = [];
    await renderHook(() => seen.push(useBlockCode(name).status));
    await waitFor(() => expect(seen).toContain('success'));
    // A block that no feature has registered would have nothing to load.
    expect(seen[0]).toBe('loading');
  },
  60_000,
);
