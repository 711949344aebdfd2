import type { ComponentType } from 'react';
import type { DashboardView } from '../model/view';
import { ForcedUpdate } from './ForcedUpdate';
import { InfoPopup } from './InfoPopup';
import { OverdueBill } from './OverdueBill';
import { Advert, PaymentReminder } from './Overlays';
import { PlanCountries, PlanDetails } from './PlanDetails';
import { LocationPrompt, MessagePrompt, RegistrationPrompt } from './Prompts';
import { AutoTopUpEditor, AutoTopUpSaved, RenewalQuestion, RenewalSaved } from './Renewals';
import { Survey } from './Survey';
import { TopUpList } from './TopUpList';

/** A pop-up over the page. `when` also says which of several gives way to which. */
export interface DashboardModal {
  id: string;
  when(view: DashboardView): boolean;
  Content: ComponentType;
}

/** A pop-up that closes by sliding away has to be there until it has gone. */
const always = () => true;

const isPermissionAsked = (view: DashboardView) => view.locationInfoVisible || view.notificationPromptVisible;

const isFreeForOverlay = (view: DashboardView) =>
  !isPermissionAsked(view) && Boolean(view.dashboardSnapshot?.plans?.length);

/** The pop-ups, the first one lowest. To add one, add its file and a line here. */
export const dashboardModals: DashboardModal[] = [
  { id: 'renewalSaved', when: always, Content: RenewalSaved },
  { id: 'renewalQuestion', when: always, Content: RenewalQuestion },
  { id: 'autoTopUpEditor', when: always, Content: AutoTopUpEditor },
  { id: 'forcedUpdate', when: (view) => view.hardUpdateVisible, Content: ForcedUpdate },
  { id: 'planDetails', when: ({ planDetail }) => Boolean(planDetail), Content: PlanDetails },
  { id: 'info', when: ({ infoPopupTexts }) => Boolean(infoPopupTexts), Content: InfoPopup },
  {
    id: 'location',
    when: (view) => view.locationInfoVisible && view.contentStatus === 'success',
    Content: LocationPrompt,
  },
  {
    id: 'messages',
    when: (view) => view.notificationPromptVisible && !view.locationInfoVisible,
    Content: MessagePrompt,
  },
  { id: 'overdueBill', when: always, Content: OverdueBill },
  { id: 'topUpList', when: always, Content: TopUpList },
  {
    id: 'paymentReminder',
    when: (view) => view.paymentOverlayVisible && isFreeForOverlay(view),
    Content: PaymentReminder,
  },
  { id: 'advert', when: (view) => view.advertOverlayVisible && isFreeForOverlay(view), Content: Advert },
  {
    id: 'autoTopUpSaved',
    when: (view) => view.autoTopUpSuccessVisible && !view.sectionsLoading,
    Content: AutoTopUpSaved,
  },
  {
    id: 'registration',
    when: (view) =>
      view.legalRegPopupVisible &&
      view.softUpdateSheetState !== true &&
      !view.hardUpdateVisible &&
      !isPermissionAsked(view),
    Content: RegistrationPrompt,
  },
  { id: 'planCountries', when: ({ planDetail }) => Boolean(planDetail), Content: PlanCountries },
  { id: 'survey', when: always, Content: Survey },
];
