import type { ReactNode } from 'react';
import type { OfferDetail } from '@/content/offerDetails';
import type { UpsellContent, UpsellTab } from './upsellTabs';

/** What both layouts of the upsell block draw. */
export interface UpsellLayoutProps {
  content: UpsellContent;
  tabs: UpsellTab[];
  selected: number;
  /** Those of the selected tab. */
  offers: OfferDetail[];
  drawCard(offer: OfferDetail): ReactNode;
  handleTabChange(index: number): void;
}
