import type { ComponentType } from 'react';
import type { DashboardView } from '../model/view';
import { InfoPopup } from './InfoPopup';
import { PlanCountries, PlanDetails } from './PlanDetails';
import { Survey } from './Survey';

/** A pop-up over the page. `when` also says which of several gives way to which. */
export interface DashboardModal {
  id: string;
  when(view: DashboardView): boolean;
  Content: ComponentType;
}

/** The pop-ups, the first one lowest. To add one, add its file and a line here. */
export const dashboardModals: DashboardModal[] = [
  { id: 'planDetails', when: ({ planDetail }) => Boolean(planDetail), Content: PlanDetails },
  { id: 'info', when: ({ infoPopupTexts }) => Boolean(infoPopupTexts), Content: InfoPopup },
  { id: 'planCountries', when: ({ planDetail }) => Boolean(planDetail), Content: PlanCountries },
  { id: 'survey', when: () => true, Content: Survey },
];
