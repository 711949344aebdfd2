import type { Feature } from './core/feature';
import { account } from './features/account';
import { accountPages } from './features/accountPages/accountPages';
import { codePages } from './features/accountPages/codePages';
import { paymentPages } from './features/accountPages/paymentPages';
import { activation } from './features/activation';
import { accountPaths } from './features/aggregator/account';
import { contractPaths } from './features/aggregator/contracts';
import { orderPaths } from './features/aggregator/orders';
import { payments } from './features/aggregator/payments';
import { simPaths } from './features/aggregator/sims';
import { biometrics } from './features/biometrics';
import { captcha } from './features/captcha';
import { cart } from './features/cart';
import { checkoutPages } from './features/checkout/checkoutPages';
import { codes } from './features/codes';
import { configuration } from './features/configuration/configuration';
import { consent } from './features/consent';
import { contractPages } from './features/contractPages/contractPages';
import { contracts } from './features/contracts';
import { dashboard } from './features/dashboard/dashboard';
import { dashboardPages } from './features/dashboardPage/dashboardPage';
import { documents } from './features/documents';
import { downloads } from './features/downloads';
import { engagement } from './features/engagement';
import { forms } from './features/forms';
import { helpPages } from './features/helpPages/helpPages';
import { maps } from './features/maps/maps';
import { navigationPages } from './features/navigationPages';
import { networkPage } from './features/networkPage';
import { numbers } from './features/numbers';
import { offers } from './features/offers';
import { paying } from './features/paying';
import { pictures } from './features/pictures/pictures';
import { plans } from './features/plans';
import { profile } from './features/profile';
import { push } from './features/push';
import { remoteConfig } from './features/remoteConfig';
import { session } from './features/session';
import { shop } from './features/shop/shop';
import { simPages } from './features/simPages/simPages';
import { sims } from './features/sims';
import { startPages } from './features/startPages';
import { surveys } from './features/surveys';
import { targeting } from './features/targeting';
import { telemetry } from './features/telemetry';
import { travelPages } from './features/travel/travelPages';
import { webPages } from './features/webPages';
import { webTokens } from './features/webTokens';

/** Everything that the sandbox answers, a file for each feature. */
export const features: Feature[] = [
  configuration,
  pictures,
  navigationPages,
  startPages,
  dashboardPages,
  codePages,
  accountPages,
  paymentPages,
  helpPages,
  simPages,
  contractPages,
  travelPages,
  networkPage,
  shop,
  checkoutPages,
  session,
  account,
  activation,
  biometrics,
  cart,
  codes,
  contracts,
  dashboard,
  documents,
  downloads,
  engagement,
  numbers,
  offers,
  paying,
  plans,
  profile,
  sims,
  accountPaths,
  contractPaths,
  orderPaths,
  payments,
  simPaths,
  forms,
  surveys,
  targeting,
  telemetry,
  webTokens,
  captcha,
  consent,
  maps,
  push,
  remoteConfig,
  webPages,
];
