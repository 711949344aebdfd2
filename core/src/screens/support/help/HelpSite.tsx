import { useRef, useState } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { LogTypePortIn } from '@/analytics/logTypes';
import { Config } from '@/common/config/config';
import { APP_REDIRECTION } from '@/common/constants/contentMarkers';
import { useLater } from '@/common/hooks/timers';
import { removeBaseUrlIfExist } from '@/common/links/contentAddress';
import { toAppForm } from '@/common/links/linkParameters';
import { isUnder } from '@/common/links/url';
import { ContentWebView } from '@/components/browser/ContentWebView';
import { useSiteTokenScript } from '@/components/browser/siteTokens';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';

/** Links of the site that the app takes over. The first marker that an address holds decides. */
const journeys = [
  { marker: APP_REDIRECTION.orderSimReplacement, screen: ScreenMap.SimSwapScreen },
  { marker: APP_REDIRECTION.esimMigration, screen: ScreenMap.EsimMigrationLandingPage },
  { marker: APP_REDIRECTION.portIn, screen: ScreenMap.PortInLandingScreen },
];

/** The help centre, from `address` on, with each of its pages in the form that is made for the app. */
export function HelpSite({ address, navigation }: { address: string; navigation: Navigation }) {
  const script = useSiteTokenScript();
  const [source, setSource] = useState(() => toAppForm(address));
  /** A site that drops the parameters again would be asked without end. */
  const rewritten = useRef(new Set<string>());
  const { later } = useLater();

  const keepInAppForm = (reached: string) => {
    const isPlain = isUnder(reached, Config.aemUrl) && !reached.includes('header=false');
    if (!isPlain || rewritten.current.has(reached)) return;
    rewritten.current.add(reached);
    setSource(toAppForm(reached));
  };

  const mayGo = (link: string) => {
    const journey = journeys.find(({ marker }) => link.includes(marker));
    if (journey) {
      // The view gets its refusal first.
      later(0, () => {
        if (journey.marker === APP_REDIRECTION.portIn)
          LogsManager.getInstance().logPortInClick(LogTypePortIn.Help);
        moveTo(navigation, 'navigate', journey.screen, { offerUrl: removeBaseUrlIfExist(link) });
      });
    }
    return !journey;
  };

  return <ContentWebView address={source} script={script} mayGo={mayGo} onAddress={keepInAppForm} />;
}
