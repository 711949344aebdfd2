import { LogsManager } from '@/analytics/LogsManager';
import { getLinkClickEventName } from '@/common/html/pressLink';
import { openOutside } from '@/common/links/outside';
import { toContentUrl } from '@/common/links/url';
import { getState } from '@/common/store/stateAccess';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { selectCart } from '@/screens/configurators/totals/purchaseSummary';
import type { PrefilledProps } from './prefilledContent';

/** How the content links to the summary of whichever contract is ordered. */
const TO_SUMMARY = /^about:\/*blank\/?$/i;

/** What the links in the legal texts do: the contract's summary opens in the app, all else outside. */
export function consentLinks(
  { navigation, labelContent }: PrefilledProps,
  { prefersOffersSummary = false } = {},
) {
  function summaryPath(): string {
    const [offer] = selectCart(getState()).offerDetails;
    const usual = `${labelContent.contractSummaryPdfRootPath ?? ''}/with-sim/${encodeURIComponent(offer?.id ?? '')}.pdf`;
    return (prefersOffersSummary && offer?.contractSummaryWithSim) || usual;
  }

  function onPress(event: unknown, link: string) {
    const isSummary = TO_SUMMARY.test(link);
    const address = toContentUrl(isSummary ? summaryPath() : link);
    if (isSummary && address) {
      const params = { item: address, header: labelContent.heading, isFromOrderDetails: true };
      moveTo(navigation, 'navigate', ScreenMap.PDFViewerScreen, params);
    } else void openOutside(address);
    LogsManager.getInstance().logLinkClick(getLinkClickEventName(event), address ?? link);
  }

  return { a: { onPress } };
}

export type ConsentLinks = ReturnType<typeof consentLinks>;
