import { tellFailure } from '@/common/errors/toasts';
import { fetchAllOfferDetails, type OfferDetail } from '@/content/offerDetails';
import type { PlanRow } from '@/screens/plans/planCard/planRow';
import { describePlan } from '@/screens/plans/planDetails';
import type { ModalTexts } from '../addOns/processAddonItems';
import type { DashboardModel } from '../model/DashboardModel';

/** What the information pop-up says: texts of its own names, or a block with `heading` and `content`. */
export interface InfoTexts {
  infoPopupHeading?: string;
  /** HTML. */
  infoPopupContent?: string;
  infoPopupCloseLabel?: string;
  /** The bonus for a number that was moved here. */
  infoProtinVisible?: boolean;
  heading?: string;
  content?: string;
  closeLabel?: string;
}

export const showOffer = ({ set }: DashboardModel, planDetail: OfferDetail) =>
  set({ planDetail, planDetailVisible: true });

/** Explains something; `isSheet` where the refreshed look has a sheet for it. */
export const showInfo = ({ set }: DashboardModel, infoPopupTexts: InfoTexts, isSheet = false) =>
  set({ infoPopupTexts, infoPopupVisible: true, infoPopupBrf: isSheet });

export const showAddonInfo = (model: DashboardModel, { title, description, buttons }: ModalTexts) =>
  showInfo(
    model,
    {
      infoPopupHeading: title,
      infoPopupContent: description,
      infoPopupCloseLabel: buttons?.cancel?.label,
    },
    true,
  );

function planInfoDetails(model: DashboardModel, [offer]: OfferDetail[], plan: Partial<PlanRow>) {
  const info = offer?.planInfo;
  if (info?.showTextualPlanInfoPopup) {
    showInfo(model, {
      infoPopupHeading: info.title,
      infoPopupContent: info.benefits,
      infoPopupCloseLabel: model.latest().blocks.plans?.infoPopupCloseLabel,
      infoProtinVisible: true,
    });
  } else {
    const details = offer ?? describePlan(plan);
    if (details) showOffer(model, details);
    else tellFailure();
  }
}

/** Explains one of the number's plans. */
export async function showPlan(model: DashboardModel, plan: Partial<PlanRow>) {
  if (!plan.offerId) return;
  const { phone } = model.latest();
  const offers = await fetchAllOfferDetails(plan.offerId);
  if (model.latest().phone === phone) planInfoDetails(model, offers ?? [], plan);
}

/** Closes both pop-ups. Their texts stay while they slide away; the next opening replaces them. */
export const hideModal = ({ set }: DashboardModel) =>
  set({ planDetailVisible: false, infoPopupVisible: false });
