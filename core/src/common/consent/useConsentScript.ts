import { useEffect, useState } from 'react';
import { inTime } from '@/common/inTime';
import { consentManager } from '@/platform/vendors/consentManager';

/** How the consent manager's script begins. What follows gives the variable its value. */
const DECLARATION = 'var OTExternalConsent';

/** A page waits no longer than this for the consent manager, and then asks the customer itself. */
const LONGEST_WAIT = 3000;

const toPageScript = (script: string) =>
  script.startsWith(DECLARATION) ? `window.OTExternalConsent${script.slice(DECLARATION.length)};` : '';

/**
 * The script that tells a web page what the customer agreed to, so that it doesn't ask again. Undefined until the
 * consent manager has answered; empty when there is nothing to tell, or no answer in time.
 */
export function useConsentScript(isWanted = true): string | undefined {
  const [script, setScript] = useState<string>();
  useEffect(() => {
    if (!isWanted) return;
    let isAwaited = true;
    const take = (answer: string) => isAwaited && setScript(toPageScript(answer));
    inTime(consentManager.webViewScript(), LONGEST_WAIT, () => '').then(take, () => take(''));
    return () => {
      isAwaited = false;
    };
  }, [isWanted]);
  return isWanted ? script : '';
}
