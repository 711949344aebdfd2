import type { ComponentType } from 'react';
import type { DashboardView } from '../model/view';
import { ContentImages } from './ContentImages';

/** A part of the page, which takes no room while `when` is false. It reads what it shows through `useDashboard`. */
export interface Section {
  id: string;
  when(view: DashboardView): boolean;
  Content: ComponentType;
}

/** The page from top to bottom. To add a section, add its file and a line here. */
export const dashboardSections: Section[] = [
  { id: 'contentImages', when: ({ contentImages }) => contentImages.length > 0, Content: ContentImages },
];
