import { registerBlock } from '@/content/blocks/featureBlocks';

/*
 * The blocks that features bring to content pages, a line each. This list comes with that of the screens, and each
 * block when a page shows it.
 */

registerBlock('DashboardDynamicBanner', () => import('./dashboard/banners/DashboardDynamicBanner'));
registerBlock('DashboardFreeSimBanner', () => import('./dashboard/banners/DashboardFreeSimBanner'));
registerBlock('HeroBanner', () => import('./shop/hero/HeroBanner'));
registerBlock('PlanBenefits', () => import('./shop/hero/PlanBenefits'));
registerBlock('PromoSummary', () => import('./shop/hero/PromoSummary'));
registerBlock('TrustPilotCustomerReviews', () => import('./shop/reviews/TrustPilotCustomerReviews'));
registerBlock('trustPilotRatings', () => import('./shop/reviews/TrustPilotRatings'));
registerBlock('OfferPlanListComponent', () => import('./shop/pages/OfferPlanListComponent'));
registerBlock('TabsOfferPlansList', () => import('./shop/pages/TabsOfferPlansList'));
registerBlock('HeroProductBanner', () => import('./shop/hero/HeroProductBanner'));
registerBlock('ProductCardList', () => import('./shop/productCards/ProductCardList'));
registerBlock('ShopBuyUpsellingCard', () => import('./shop/upsell/ShopBuyUpsellingCard'));
registerBlock('TopUpCardComponent', () => import('./shop/topUp/TopUpCardComponent'));
registerBlock('FAQs', () => import('./support/faq/FaqAccordion'));
registerBlock('Faqs', () => import('./support/faq/FaqList'));
registerBlock('ContactUs', () => import('./support/contact/ContactUs'));
registerBlock('NewsLetterCard', () => import('./support/pages/NewsLetterCard'));
registerBlock('DeleteAccountComponent', () => import('./profile/legal/DeleteAccountComponent'));
registerBlock('RoamingRateFinderComp', () => import('./roaming/finder/RoamingRateFinderComp'));
registerBlock('SelectCountry', () => import('./support/callRates/SelectCountry'));
