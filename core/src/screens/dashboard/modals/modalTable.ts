import type { ComponentType } from 'react';
import type { DashboardView } from '../model/view';
import { InfoPopup } from './InfoPopup';
import { PlanCountries, PlanDetails } from './PlanDetails';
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

/** The pop-ups, the first one lowest. To add one, add its file and a line here. */
export const dashboardModals: DashboardModal[] = [
  { id: 'renewalSaved', when: always, Content: RenewalSaved },
  { id: 'renewalQuestion', when: always, Content: RenewalQuestion },
  { id: 'autoTopUpEditor', when: always, Content: AutoTopUpEditor },
  { id: 'planDetails', when: ({ planDetail }) => Boolean(planDetail), Content: PlanDetails },
  { id: 'info', when: ({ infoPopupTexts }) => Boolean(infoPopupTexts), Content: InfoPopup },
  { id: 'topUpList', when: always, Content: TopUpList },
  {
    id: 'autoTopUpSaved',
    when: (view) => view.autoTopUpSuccessVisible && !view.sectionsLoading,
    Content: AutoTopUpSaved,
  },
  { id: 'planCountries', when: ({ planDetail }) => Boolean(planDetail), Content: PlanCountries },
  { id: 'survey', when: always, Content: Survey },
];
