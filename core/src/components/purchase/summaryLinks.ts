import { withoutSim, withSim } from '@/common/constants/contentPaths';
import { getLinkClickEventName } from '@/common/html/pressLink';
import { openOutside } from '@/common/links/outside';
import { toContentUrl } from '@/common/links/url';
import { logEvent } from '@/common/slots';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';

/** Editors write a link that leads nowhere for the summary of the contract, whose address only the app knows. */
export const meansSummary = (link: string) => /^about:\/*(blank|#)/i.test(link);

interface ContractSummary {
  rootPath?: string;
  offerId?: string | null;
  /** A new contract has another summary than a change or a renewal. */
  isWithSim?: boolean;
  /** The offer's own document, in place of the usual one. */
  ownPath?: string;
  /** Of the viewer. */
  header?: string;
}

/** Where the summary of an offer is, which German law asks to be shown before an order. */
export function summaryAddress({ rootPath = '', offerId, isWithSim, ownPath }: ContractSummary) {
  const usual = `${rootPath}${isWithSim ? withSim : withoutSim}${encodeURIComponent(offerId ?? '')}.pdf`;
  return toContentUrl(ownPath || usual) ?? '';
}

/** For legal texts: a link with "blank" in it shows the contract's summary, and all others open outside the app. */
export const summaryLinks = (navigation: Navigation, summary: ContractSummary) => ({
  a: {
    onPress(event: unknown, link: string) {
      const isSummary = meansSummary(link) || link.includes('blank');
      const item = isSummary ? summaryAddress(summary) : toContentUrl(link);
      if (isSummary && item) {
        const params = { item, header: summary.header, isFromOrderDetails: true };
        moveTo(navigation, 'navigate', ScreenMap.PDFViewerScreen, params);
      } else void openOutside(item || null);
      logEvent('link_click', { click_text: getLinkClickEventName(event), click_element: item || link });
    },
  },
});

export type SummaryLinks = ReturnType<typeof summaryLinks>;
