import { render, screen } from '@testing-library/react-native';
import { App } from '@/App';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { consentManager } from '@/platform/consentManager';
import { phone } from './device/_phone';
import { signInAs } from './phone';
import '@/start';
import { store } from '@/store';

/** The whole app, in English, as this customer finds it at the next start. */
export async function openApp(name: string) {
  await signInAs(name);
  phone.keyValues.set(STORAGE_KEYS.LANGUAGE_CODE, 'en');
  // The question for consent was answered at an earlier start.
  consentManager.saveConsent('bannerRejectAll');
  await render(<App />);
  await screen.findByRole('tab', { name: /Tuvora$/ }, { timeout: 10_000 });
  return store;
}
