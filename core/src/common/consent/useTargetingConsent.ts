import { useEffect, useState } from 'react';
import { isTargetingCookiesAccepted } from './consentFlags';

/** Whether the customer lets us ask for opinions and choose offers, as it was when the screen came up. */
export function useTargetingConsent(): boolean {
  const [isGiven, setGiven] = useState(false);
  useEffect(() => {
    isTargetingCookiesAccepted().then(setGiven);
  }, []);
  return isGiven;
}
