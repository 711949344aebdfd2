import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { startConsent } from '@/analytics/consentStart';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { afterFirstPage, isInternetAvailable } from '@/common/device/retries';
import { getCurrentNavigationRoute, getCurrentScreenName } from '@/common/nav/routes';
import { ConfigManager } from '@/common/remote/ConfigManager';
import { inKeychain, inKeyValueStore } from '@/common/storage/stored';
import type { AppStore } from '@/common/store/stateAccess';
import { fetchAllContentAgain } from '@/content/reload';
import type { Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { findFirstPage } from './findFirstPage';
import { settleCountry } from './settleCountry';
import { prepareLater, startContent } from './startContent';
import { recogniseVisitor } from './visitor';

/** What the visitor sees of the start. */
type Standing = 'starting' | 'slides' | 'offline' | 'unreachable';

const unnoticed = () => undefined;

/** The offer to enrol biometrics counts anew from each start. */
function resetBiometricOffers() {
  inKeychain.write(STORAGE_KEYS.NEW_BIOMETRIC_REGISTRATION, 'false');
  inKeychain.write(STORAGE_KEYS.NEW_BIOMETRIC_REGISTRATION_PROFILE, 'false');
  inKeychain.write(STORAGE_KEYS.BIO_AUTO_MODE, 'true');
}

/**
 * Starts the app: country and language, content, settings, consent and session, side by side. Leads to the page that
 * the visitor begins with, or says why they stay.
 */
export function useStart(navigation: Navigation) {
  const store = useStore() as unknown as AppStore;
  const { language } = useTranslation().i18n;
  const [standing, setStanding] = useState<Standing>('starting');
  const [isSettled, setSettled] = useState(false);

  const start = async () => {
    setStanding('starting');
    const [isOnline, visitor] = await Promise.all([isInternetAvailable(), recogniseVisitor()]);
    if (!isOnline) return setStanding('offline');
    afterFirstPage()
      .then(() => ConfigManager.getInstance().initRemoteConfigs())
      .catch(unnoticed);
    inKeyValueStore.write(STORAGE_KEYS.ISLMVNOBANNERCLOSED, 'false');
    const settled = settleCountry();
    const content = settled.then((country) => {
      setSettled(true);
      // A session that has ended leads to the login at once, which then has fetched its page in English.
      if (getCurrentNavigationRoute() === ScreenMap.UserLogin) store.dispatch(fetchAllContentAgain());
      return startContent(store, country, visitor);
    });
    const finding = findFirstPage(store, visitor, settled);
    await content;
    // Nobody is signed in on a new phone, so the slides don't wait for the back end to say so.
    if (!visitor.isKnown && !visitor.wasSignedIn) setStanding('slides');
    const page = await finding;
    prepareLater(store);
    // Signing out, or a link, may have led elsewhere in the meantime.
    if (getCurrentScreenName(navigation) !== ScreenMap.IntroductionScreen) return;
    const stay = (reason: Standing) => setStanding((now) => (now === 'starting' ? reason : now));
    if (typeof page === 'string') return stay(page);
    if (page.isOver) stay('slides');
    page.open(navigation);
  };

  useEffect(() => {
    resetBiometricOffers();
    start();
  }, []);

  // Without the consent manager's answer nothing is agreed to.
  useEffect(() => {
    if (isSettled) afterFirstPage().then(startConsent).catch(unnoticed);
  }, [isSettled, language]);

  return {
    standing,
    tryAgain: start,
    /** The phone has lost its connection since. */
    goOffline: () => setStanding('offline'),
  };
}
