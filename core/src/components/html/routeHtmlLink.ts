import { reportPress } from '@/analytics/reportPress';
import { COUNTRIES_DISPLAY_HTML_TARGET, COUNTRY_LIST, loginUrl } from '@/common/constants/contentMarkers';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { getLinkClickEventName } from '@/common/html/pressLink';
import { requiresUtmParams } from '@/common/links/linkParameters';
import { isUrl, openExternal, toContentUrl } from '@/common/links/url';
import { followLink } from '@/common/slots';
import { dispatch } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';

export interface HtmlLinkOptions {
  /** Of the screen that shows the text; else the app's. */
  navigation?: Navigation;
  /** The screen that shows the text. */
  currentFlow?: string;
  /** Called before anything else, for a pop-up that closes. */
  onAnchorPress?(): void;
  /** Shows the countries of an offer, for links that ask for them. */
  onPressHtmlLink?(): void;
  /** Where the content's own pages open: in the app, or on the website. */
  pagesOpen?: 'inApp' | 'onWebsite';
}

/** An address as it opens outside the app. */
const outside = (address: string) => (isUrl(address) ? requiresUtmParams(address) : address);

function openInApp(target: string, { navigation, currentFlow }: HtmlLinkOptions) {
  const isPage = isUrl(target) || !/^[a-z][a-z\d+.-]*:/i.test(target);
  if (isPage && target.includes('pdf')) {
    moveTo(navigation ?? navigationRef, 'navigate', ScreenMap.WebViewerScreen, { item: target });
  } else if (currentFlow === ScreenMap.changeOwnerScreen && target.includes(loginUrl)) {
    dispatch(updateCurrentFlow(LoginFlowIdentifier.CHANGE_OWNER));
    moveTo(navigation ?? navigationRef, 'navigate', ScreenMap.LoginScreen);
  } else if (isPage && !isUrl(target)) {
    followLink(target, { navigation });
  } else {
    openExternal(outside(target));
  }
}

/**
 * Follows a pressed link of a text, and reports the press. Addresses that the app may not open are reported only.
 * @param link As the renderer gives it: a page of the content arrives as "about:///en/…".
 */
export function routeHtmlLink(
  event: Dynamic,
  link: string | undefined,
  attributes: { target?: string } | undefined,
  options: HtmlLinkOptions,
) {
  const { onAnchorPress, onPressHtmlLink, pagesOpen = 'inApp' } = options;
  const address = toContentUrl(link);
  onAnchorPress?.();
  const asksForCountries =
    link?.includes(COUNTRY_LIST) && attributes?.target === COUNTRIES_DISPLAY_HTML_TARGET;

  if (address && pagesOpen === 'inApp') openInApp((link ?? '').replace(/^about:\/\//, ''), options);
  else if (address && asksForCountries) onPressHtmlLink?.();
  else if (address) openExternal(outside(address));

  reportPress({
    text: getLinkClickEventName(event),
    element: pagesOpen === 'onWebsite' && address ? outside(address) : link,
  });
}
