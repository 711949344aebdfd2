import { porting } from './apiMinor/porting';
import { reviewsAndOffers } from './apiMinor/reviewsAndOffers';
import { services } from './apiMinor/services';
import { simReplacement } from './apiMinor/simReplacement';
import { requestRecords } from './requests/requestRecords';

/** Reviews, codes, top-ups, SIM replacement, porting: what is neither the account's nor an order's. */
const slice = requestRecords(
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
  getTrustedReviewsIdle,
  getTopUpDataRequest,
  getPayAsGoOffersRequest,
  getPrepaidNlOffersRequest,
  getPrepaidNlOffersIdle,
  getCustomerRafRequest,
  getCustomerRafDetailsRequest,
  updateCustomerRafRequest,
  updateCustomerRafIdle,
  getChangePlanDataRequest,
  setAutoPlanRequest,
  setAutoPlanIdle,
  callUpdateRecurringTopupRequest,
  callUpdateRecurringTopupIdle,
  sendSMSOTPRequest,
  sendSMSOTPIdle,
  sendPinEmailForPukRequest,
  sendPinEmailForPukIdle,
  getNlDunningRequest,
  getGenerateContractSummaryPdfRequest,
  getGenerateContractSummaryPdfIdle,
  getContractEndingDateRequest,
  getContractEndingDateIdle,
  postUpdateBannerClickRequest,
  postUpdateBannerClickIdle,
  getActivityHistoryRequest,
  getActivityHistoryIdle,
  postNlAddressSearchRequest,
  postNlAddressSearchIdle,
  submitPrfmSimSwapeRequest,
  submitPrfmSimSwapeIdle,
  getPrfmSimSwapeRequest,
  getPrfmSimSwapeIdle,
  submitMsisdnValidateForSimSwapRequest,
  submitMsisdnValidateForSimSwapIdle,
  simReplacementSubmittedOrderRequest,
  simReplacementSubmittedOrderIdle,
  getCurrentSimSwapRequestRequest,
  getCurrentSimSwapRequestIdle,
  addSimSwapProductRequest,
  addSimSwapProductIdle,
  activateIdleSimReplacementRequest,
  activateIdleSimReplacementIdle,
  validateMsisdnForFmvnoMigrationEsimRequest,
  validateMsisdnForFmvnoMigrationEsimIdle,
  createFmvnoPortInEsimMigrationRequest,
  createFmvnoPortInEsimMigrationIdle,
  validatePortInRequest,
  validatePortInIdle,
  validatePortInPacRequest,
  validatePortInPacIdle,
  getPortInsRequest,
  getPortInsIdle,
  portInTempMsisdnCreationRequest,
  portInTempMsisdnCreationIdle,
} = apiMinorActions;
