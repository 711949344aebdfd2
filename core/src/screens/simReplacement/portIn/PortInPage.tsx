import type { ReactNode } from 'react';
import type { ContentPage } from '@/content/useContentPage';
import { JourneyPage } from '../journey/JourneyPage';

interface PortInPageProps {
  page: ContentPage;
  isBusy?: boolean;
  children: ReactNode;
}

/** The frame of each step of this journey, which has nothing to do with the basket. */
export const PortInPage = ({ page, ...frame }: PortInPageProps) => (
  <JourneyPage {...frame} page={page} title={page.data?.header?.title} header={{ hideCart: true }} />
);
