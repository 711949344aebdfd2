/**
 * What blocks of content pages are called in their `:type`. Some names stand for the same block: each is the
 * view of one screen.
 */

export * from './startContentTypes';

/* Page structure and blocks that many pages share. */
export const RESPONSIVE_GRID_TYPE = 'tuvora/components/responsivegrid';
export const WCM_RESPONSIVE_GRID_TYPE = 'wcm/foundation/components/responsivegrid';
export const CONTAINER_TYPE = 'tuvora/components/container';
export const GET_TEXT_DATA = 'tuvora/components/text';
export const GET_TERMS_PRIVACY = 'tuvora/components/text';
export const GET_NETWORK_CHANGE_TEXT_DETAILS = 'tuvora/components/text';
export const GET_IMAGE_TYPE = 'tuvora/components/image';
export const GET_EMBED_TYPE = 'tuvora/components/embed';
export const GET_COMPONENTS_PAGE = 'tuvora/components/page';
export const NL_BUTTONS = 'tuvora/components/button';
export const GET_VIDEO = 'tuvora/components/video';
export const GET_TABS = 'tuvora/components/tabs';
export const GET_FAQ = 'tuvora/components/faq';
export const FAQS = 'tuvora/components/brand-refresh/list/faq-list';
export const GET_USP = 'tuvora/components/usp';
export const GET_BEST_SIM_ONLY_DEALS_DETAIL_USPLIST = 'tuvora/components/uspdetailedlist';
export const GET_REVIEWS = 'tuvora/components/review';
export const GET_AWARDS = 'tuvora/components/awards';
export const GET_WHERE_TO_CALL = 'tuvora/components/wheretocall';
export const HERO_PRODUCT_BANNER = 'tuvora/components/heroproductbanner';
export const GET_TOP_UP = 'tuvora/components/topup';
export const GET_CONTACT_US = 'tuvora/components/support';
export const GET_EMPTY_CART = 'tuvora/components/emptycart';
export const GET_IT_NOW = 'tuvora/components/getitnow';
export const GET_PLAN_BENEFITS = 'tuvora/components/planbenefits';
export const GET_PROMO_SUMMARY = 'tuvora/components/promosummary';
export const GET_TRUSTPILOT_RATINGS = 'tuvora/components/trustpilot-header';
export const STICKYCIRCLE = 'tuvora/components/dashboard/stickycircle';
export const NEWS_LETTER_CARD = 'tuvora/components/newsletter';
export const GET_INFORMATIVETABLE = 'tuvora/components/informativetable';
export const APP_ACCOUNT_DELETION = 'tuvora/components/app/appaccountdeletion';
export const PRODUCT_LANDING_PRODUCT_CARDS = 'tuvora/components/brand-refresh/cards/product-cards';
export const PRODUCT_LANDING_CARDS = 'tuvora/components/brand-refresh/list/product-list';
export const TEXT_IMAGE_BANNER = 'tuvora/components/brand-refresh/banners/text-image-banner';
export const TESTIMONIALS = 'tuvora/components/brand-refresh/cards/testimonials';
export const TRUST_PILOT = 'tuvora/components/brand-refresh/banners/trustpilot-section';
export const ROAMINGRATESFINDER = 'tuvora/components/roamingratesfinder';
export const GET_DASHBOARD_ABOUT_TUVORA = 'tuvora/components/abouttuvora';
export const GET_NETWORK_CHANGE_DETAILS = 'tuvora/components/abouttuvora';

/* App frame, start and sign-in. */
export const LANGUAGE_NAVIGATION = 'tuvora/components/header/languagenavigation';
export const GET_PREPAID_HEADER_LIST = 'tuvora/components/header/headernavigation';
export const GET_INTRODUCTION_WELCOME_CONTENT = 'tuvora/components/app/welcomescreen';
export const GET_LOGIN_MODULE_ON_BOARD_PURCHASE_CONTENT = 'tuvora/components/app/inapppurchase';

/* Dashboard. */
export const GET_DASHBOARD_ATTACH_ACTIVATE_SIM = 'tuvora/components/dashboard/attachsimpopup';
export const GET_DASHBOARD_MY_BALANCE_CARD = 'tuvora/components/dashboard/mybalancecard';
export const GET_DASHBOARD_PLANS = 'tuvora/components/dashboard/dashboardplans';
export const GET_DASHBOARD_USAGE_DETAILS = 'tuvora/components/dashboard/usagedetails';
export const GET_DASHBOARD_NEXT_BILL = 'tuvora/components/dashboard/nextbill';
export const GET_MANAGE_PLAN = 'tuvora/components/dashboard/managepostpaidplans';
export const GET_DASHBOARD_PLAN_EXTRAS = 'tuvora/components/dashboard/planextras';
export const GET_DASHBOARD_RENEWABLE_ADDONS = 'tuvora/components/dashboard/renewableAddonComponent';
export const GET_DASHBOARD_SIM_SWITCH = 'tuvora/components/dashboard/simswitch';
export const GET_DASHBOARD_TRANSFER_BALANCE = 'tuvora/components/dashboard/transferredbalance';
export const GET_DASHBOARD_DATACAP = 'tuvora/components/dashboard/datacap';
export const GET_DASHBOARD_UPDATE_PAYMENT_METHOD = 'tuvora/components/updatepaymentmethod';
export const ADDONS = 'tuvora/components/dashboard/addons';
export const RAF = 'tuvora/components/raflinkgen';
export const BANNERCAROUSEL = 'tuvora/components/bannercarousel';
export const CONTRACT_INFO = 'tuvora/components/dashboard/contractInfo';
export const GET_APP_NOTIFICATION_MESSAGE = 'tuvora/components/app/appnotificationmessage';
export const RETENTION_BANNER_DE = 'tuvora/components/retentionbanner';
export const IMAGE_TEXT_CTA = 'tuvora/components/imagetextcta';
export const PROMO_OVERLAY = 'tuvora/components/promooverlay';
export const OUTAGE_BANNER = 'tuvora/components/banners-teasers/outagebanner';
export const QUICK_ACTION_MENU = 'tuvora/components/quickaction';
export const BANNERCAROUSEL_REBRAND = 'tuvora/components/brand-refresh/dashboard/bannercarousel';
export const GET_ADDONS_BRF = 'tuvora/components/brand-refresh/dashboard/postpaid-addons';
export const GET_DASHBOARD_SIM_REGISTER_ALERT = 'tuvora/components/dashboard/simregisteralert';
export const GET_DASHBOARD_BANNERS_BRF = 'tuvora/components/brand-refresh/dashboard/dashboardbanner';
export const GET_DASHBOARD_BANNER = 'tuvora/components/dashboardbanner';
export const GET_IMAGE_BANNER_TYPE = 'tuvora/components/banners-teasers/imagebanner';
export const ALLOWANCE_AND_ROAMINGADDONS = 'tuvora/components/dashboard/allowanceandroamingaddons';
export const SIM_BLOCK_EXPIRY = 'tuvora/components/brand-refresh/alerts/simblockexpiry';
export const DUNNING_BANNER = 'tuvora/components/dashboard/dunningbanner';
export const TUVORA_CONGRATULATION_POPUP = 'tuvora/components/dashboard/congratulationspopup';

/* Bills, usage and history. */
export const GET_POSTPAID_PREVIOUS_BILL = 'tuvora/components/dashboard/previousbills';
export const GET_POSTPAID_MY_BILLS = 'tuvora/components/dashboard/mybills';
export const GET_ORDER_HISTORY_CONTENT = 'tuvora/components/orderpaymenthistory';

/* Shop and offers. */
export const GET_PLANS = 'tuvora/components/detailedviewplans';
export const GET_BEST_SIM_ONLY_DEALS_DETAIL_TABS = 'tuvora/components/pdpoffers';
export const GET_CHANGE_MY_PLAN = 'tuvora/components/changemyplan';
export const GET_PLAN_DATA = 'tuvora/components/productdetails';
export const PLAN_PURCHAGE = 'tuvora/components/nl/planpurchasebutton';

/* Cart, checkout and order results. */
export const GET_ORDER_DETAILS_CONTENT = 'tuvora/components/orderdetails';
export const ESIM_ALERT_BANNER = 'tuvora/components/alert-banner';
export const GET_PROGRESS_STEP = 'tuvora/components/progressstep';
export const GET_TUVORA_SIM_CHOICE_CONTENT = 'tuvora/components/porting';
export const GET_TUVORA_SIM_CHOICE_DYNAMIC_CART_CONTENT = 'tuvora/components/dynamiccart';
export const GET_PERSONAL_DETAILS_CONTENT = 'tuvora/components/personaldetails';
export const GET_ADDRESS_DETAILS = 'tuvora/components/nl/addressdetails';
export const GET_PERSONAL_SUMMARY = 'tuvora/components/nl/personaldetailssummary';
export const GET_PAYMENT_SUMMARY_NL = 'tuvora/components/nl/paymentsummary';
export const GET_SIM_PORTIN = 'tuvora/components/simportin';
export const GET_INFORMATIVE_CARD = 'tuvora/components/informativecard';
export const GET_EMPTY_CART_TEXT = 'tuvora/components/colortext';
export const GET_CONFIRMATION_MESSAGE = 'tuvora/components/confirmationmessage';
export const GET_POSTPAID_MISSING_DETAILS = 'tuvora/components/confirmationmessage';
export const GET_FAILED_ORDER_DETAILS = 'tuvora/components/failedorder';
export const GET_MESSAGES = 'tuvora/components/failedlegalregistration';
export const CHANGE_PLAN_SUCCESS = 'tuvora/components/generic-card-block';

/* Contract configurators. */
export const POSTPAID = 'tuvora/components/postpaid';
export const POSTPAIDNL = 'tuvora/components/nl/planconfigurator';
export const CHANGE_PLAN_NL = 'tuvora/components/nl/changeplanconfigurator';
export const POSTPAID_FORM = 'tuvora/components/postpaidpersonaldetails';
export const PURCHASE_SUMMARY_NL = 'tuvora/components/nl/purchasesummary';
export const INFORMATIVEBANNER = 'tuvora/components/informativebanner';
export const GET_ICON_TEXT_LIST = 'tuvora/components/icontextlist';
export const GET_AUTOFILLED_PERSONAL_LABEL = 'tuvora/components/postpaidpersonaldetailspreview';
export const GET_PERSONAL_DETAILS_CONTENT_NL = 'tuvora/components/nl/postpaidbuypersonaldetails';
export const POSTPAID_RETENTION_DETAILS_DE = 'tuvora/components/retention';
export const POSTPAID_RETENTION_ORDER_SUBMITTED_DE = 'tuvora/components/confirmationmessage';

/* Contracts, cancellation and retention. */
export const CONTRACT_INFORMATION_CONTENT_COMPONENT = 'tuvora/components/dashboard/contractInformation';
export const CANCELLATION_CONTENT_TYPE = 'tuvora/components/postpaidcontractcancellation';
export const RETENTION_PROMO_COMPONENT = 'tuvora/components/retention-promo';

/* Payments. */
export const GET_PAYMENT_METHODS_CONTENT = 'tuvora/components/user/paymentmethod';
export const CHANGE_IDEAL_PAYMENT = 'tuvora/components/user/addidealpaymentmethod';
export const DISCLAIMER_CTA = 'tuvora/components/disclaimer-cta';

/* Profile, passwords and verification. */
export const GET_MY_PROFILE_CONTENT = 'tuvora/components/user/myprofile';
export const GET_PERSONAL_DETAILS = 'tuvora/components/personaldetails';
export const GET_ADDRESS_VERIFICATION_CONTENT = 'tuvora/components/user/addresschangeotp';
export const USER_ADDRESS_CHANGE_OTP = 'tuvora/components/user/addresschangeotp';
export const GET_RESET_PWD_CONTENT = 'tuvora/components/resetpassword';
export const GET_CREATE_PWD_CONTENT = 'tuvora/components/createnewpassword';
export const GET_CHANGE_PASSWORD_CONTENT = 'tuvora/components/user/changepassword';
export const GET_ATTACH_SIM = 'tuvora/components/verifymobile';

/* SIM management, replacement, migration and port-in. */
export const GET_ATTACH_SIM_CONTENT = 'tuvora/components/dashboard/managesim';
export const COMPONENT_SELECTION = 'tuvora/components/selection';
export const GET_SIM_SWAPE = 'tuvora/components/simswap';
export const SIMSWAP_SIMDETAILS = 'tuvora/components/simdetails';
export const GET_ORDER_CONFIRMED = 'tuvora/components/orderconfirmed';
export const TUVORA_TEASER = 'tuvora/components/tuvorateaser';
export const SIM_TYPE_SELECTION = 'tuvora/components/sim-type-selection';
export const MSISDN_SELECTION = 'tuvora/components/fmvno-msisdn-selection';
export const PORT_IN_PAC = 'tuvora/components/portinpac';
export const MULTI_STEP_INFO_CARD = 'tuvora/components/static-cards/multistepinfocards';
export const ESIM_COMPATIBLE = 'tuvora/components/esim/esim-compatible';
export const PORT_IN_HOME = 'tuvora/components/portinhome';
export const VERIFY_TEMP_MOBILE = 'tuvora/components/verifytempmobile';

/* Support and roaming. */
export const GET_NOTIFICATION_CENTER_DETAILS_CONTENT = 'tuvora/components/notificationcenter';
export const GET_INTERNATIONAL_RATES_DATA = 'tuvora/components/internationalrates';
export const ROAMINGRATESFINDERRESULT = 'tuvora/components/roamingratesfinderresults';
export const TRAVELSIM_BANNER = 'tuvora/components/esim/travel/banner';
