import type { Feature } from './core/feature';
import { account } from './features/account';
import { biometrics } from './features/biometrics';
import { captcha } from './features/captcha';
import { cart } from './features/cart';
import { codes } from './features/codes';
import { configuration } from './features/configuration/configuration';
import { consent } from './features/consent';
import { contracts } from './features/contracts';
import { dashboard } from './features/dashboard/dashboard';
import { documents } from './features/documents';
import { engagement } from './features/engagement';
import { maps } from './features/maps/maps';
import { navigationPages } from './features/navigationPages';
import { numbers } from './features/numbers';
import { offerRecords } from './features/offerRecords';
import { offers } from './features/offers';
import { paying } from './features/paying';
import { pictures } from './features/pictures/pictures';
import { plans } from './features/plans';
import { profile } from './features/profile';
import { push } from './features/push';
import { remoteConfig } from './features/remoteConfig';
import { session } from './features/session';
import { shop } from './features/shop/shop';
import { sims } from './features/sims';
import { startPages } from './features/startPages';
import { targeting } from './features/targeting';
import { telemetry } from './features/telemetry';
import { webPages } from './features/webPages';
import { webTokens } from './features/webTokens';

/** Everything that the sandbox answers, a file for each feature. */
export const features: Feature[] = [
  configuration,
  pictures,
  navigationPages,
  startPages,
  shop,
  session,
  account,
  biometrics,
  cart,
  codes,
  contracts,
  dashboard,
  documents,
  engagement,
  numbers,
  offerRecords,
  offers,
  paying,
  plans,
  profile,
  sims,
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
