import { useState } from 'react';
import { reportPress } from '@/analytics/reportPress';
import { Config } from '@/common/config/config';
import {
  COUNTRIES_DISPLAY_HTML_TARGET,
  COUNTRY_LIST,
  FAIR_USAGE_POLICY,
} from '@/common/constants/contentMarkers';
import { getLinkClickEventName } from '@/common/html/pressLink';
import { requiresUtmParams } from '@/common/links/linkParameters';
import { isUnder, openExternal, toContentUrl } from '@/common/links/url';
import { CountriesDisplayPopup } from '@/components/popups/CountriesDisplayPopup';
import { WebViewModal } from '@/components/popups/WebViewModal';
import type { OfferDetail } from '@/content/offerDetails';
import { countriesOf } from './detailContent';

export type OnLink = (event: unknown, link: string, attributes?: Record<string, string>) => void;

/** The links in a detail page's texts. Two kinds open a pop-up over the page: draw `popups` once. */
export function useDetailLinks(offer: OfferDetail | undefined) {
  const [webPage, setWebPage] = useState('');
  const [showsCountries, setShowsCountries] = useState(false);

  const onLink: OnLink = (event, link, attributes) => {
    const address = toContentUrl(link);
    if (!address) return;
    const toOpen = requiresUtmParams(address);
    if (address.includes(FAIR_USAGE_POLICY) && isUnder(address, Config.aemUrl)) setWebPage(address);
    else if (link.includes(COUNTRY_LIST) && attributes?.target === COUNTRIES_DISPLAY_HTML_TARGET)
      setShowsCountries(true);
    else void openExternal(toOpen);
    reportPress({ text: getLinkClickEventName(event), element: toOpen });
  };

  return {
    onLink,
    popups: (
      <>
        <WebViewModal uri={webPage} defaultVisible={Boolean(webPage)} onPressClose={() => setWebPage('')} />
        <CountriesDisplayPopup
          visible={showsCountries}
          countryList={countriesOf(offer)}
          onClose={() => setShowsCountries(false)}
        />
      </>
    ),
  };
}
