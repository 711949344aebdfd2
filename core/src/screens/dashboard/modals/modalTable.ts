import type { ComponentType } from 'react';
import type { DashboardView } from '../model/view';

/** A pop-up over the page. `when` also says which of several gives way to which. */
export interface DashboardModal {
  id: string;
  when(view: DashboardView): boolean;
  Content: ComponentType;
}

/** The pop-ups, the first one lowest. To add one, add its file and a line here. */
export const dashboardModals: DashboardModal[] = [];
