import { withoutSim } from '@/common/constants/contentPaths';
import { getLinkClickEventName, onPressRenderHtml } from '@/common/html/pressLink';
import { toContentUrl } from '@/common/links/url';
import { logEvent } from '@/common/slots';
import type { Dynamic } from '@/common/types/dynamic';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';

/** Editors write a link that leads nowhere for the summary of the contract, whose address only the app knows. */
export const meansSummary = (link: string) => /^about:\/*(blank)?(#.*)?$/.test(link);

interface ContractSummary {
  rootPath?: string;
  offerId?: string | null;
  /** Of the viewer. */
  header?: string;
}

/** Where the summary of an offer is, which German law asks to be shown before an order. */
export const summaryAddress = ({ rootPath, offerId }: ContractSummary) =>
  toContentUrl(`${rootPath}${withoutSim}${encodeURIComponent(offerId ?? '')}.pdf`) ?? '';

/** For legal texts: one link shows the contract's summary, and all others open outside the app. */
export const summaryLinks = (navigation: Navigation, summary: ContractSummary) => ({
  a: {
    onPress(event: Dynamic, link: string) {
      if (!meansSummary(link)) return onPressRenderHtml(event, link);
      const item = summaryAddress(summary);
      moveTo(navigation, 'navigate', ScreenMap.PDFViewerScreen, {
        item,
        header: summary.header,
        isFromOrderDetails: true,
      });
      logEvent('link_click', { click_text: getLinkClickEventName(event), click_element: item });
    },
  },
});
