import { porting } from './apiMinor/porting';
import { reviewsAndOffers } from './apiMinor/reviewsAndOffers';
import { services } from './apiMinor/services';
import { simReplacement } from './apiMinor/simReplacement';
import { requestRecords } from './requests/requestRecords';

/** Reviews, codes, top-ups, SIM replacement, porting: what is neither the account's nor an order's. */
const slice = requestRecords(
  'apiMinor',
  { ...reviewsAndOffers, ...services, ...simReplacement, ...porting },
  { clearedAtSignOut: true },
);

declare module '@/common/store/stateAccess' {
  interface RootState {
    apiMinor: typeof slice.start;
  }
}

export const {
  actions: apiMinorActions,
  types: apiMinorActionTypes,
  reducer: apiMinorReducer,
  tasks: apiMinorTasks,
} = slice;

export const {
  getOverallReviewsRequest,
  getTrustedReviewsRequest,
  getTopUpDataRequest,
  getPayAsGoOffersRequest,
  getPrepaidNlOffersRequest,
  getCustomerRafRequest,
  getCustomerRafDetailsRequest,
  updateCustomerRafRequest,
  getChangePlanDataRequest,
  setAutoPlanRequest,
  callUpdateRecurringTopupRequest,
  sendSMSOTPRequest,
  sendSMSOTPIdle,
  sendPinEmailForPukRequest,
  getNlDunningRequest,
  getGenerateContractSummaryPdfRequest,
  getContractEndingDateRequest,
  getContractEndingDateIdle,
  postUpdateBannerClickRequest,
  postUpdateBannerClickIdle,
  getActivityHistoryRequest,
  postNlAddressSearchRequest,
  submitPrfmSimSwapeRequest,
  getPrfmSimSwapeRequest,
  submitMsisdnValidateForSimSwapRequest,
  simReplacementSubmittedOrderRequest,
  getCurrentSimSwapRequestRequest,
  addSimSwapProductRequest,
  addSimSwapProductIdle,
  addSimSwapProductSuccess,
  activateIdleSimReplacementRequest,
  validateMsisdnForFmvnoMigrationEsimRequest,
  createFmvnoPortInEsimMigrationRequest,
  validatePortInRequest,
  validatePortInPacRequest,
  getPortInsRequest,
  portInTempMsisdnCreationRequest,
} = apiMinorActions;
