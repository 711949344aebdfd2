/** The banner over the results that tells of travel eSIMs. */
export interface TravelSimBannerContent {
  discountMessage?: string;
  /** A picture's path on the content host. */
  iconPath?: string;
  backgroundColor?: string;
  textColor?: string;
  button?: { text?: string; bgColor?: string; textColor?: string };
}

/** How travel eSIMs are sold, and to whom they are offered. */
export interface TravelEsimContent {
  /** "ios" and "android". */
  showTravelESimFor?: string[];
  /** Where the products of a country are. */
  apiEndpoint?: string;

  /** Stands on the corner of the block. */
  betaTag?: string;
  plansTitle?: string;
  plansDescription?: string;
  travelEsimCta?: {
    text?: string;
    bgColor?: string;
    textColor?: string;
    /* The page that sells them: the first that is there. "{0}" stands for the country. */
    destinationLink?: string;
    ctaLink?: string;
    /** "webViewInApp" opens that page in the app. */
    appNavigationType?: string;
  };
  backgroundColor?: string;
  textColor?: string;
  buttonSubText?: string;
  /** "{0}" stands for the days. */
  validityMessage?: string;
  buyButtonLink?: string;
  comparisonPageHeaderTitle?: string;
}

/** An eSIM with data for one country. */
export interface TravelProduct {
  productId?: string | number;
  reportingName?: string;
  data?: number | string;
  dataUnit?: string;
  /** In pence, cents or øre, as the price below. */
  cost?: number;
  discountedCost?: number;
  validity?: number | string;
}
