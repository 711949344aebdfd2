import { getClarityProjectId } from '@/common/config/countrySettings';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { ConfigManager } from '@/common/remote/ConfigManager';
import { inKeyValueStore } from '@/common/storage/stored';
import { consentManager } from '@/platform/vendors/consentManager';
import { sessionCapture } from '@/platform/vendors/sessionCapture';

const PERFORMANCE_GROUP = 'C0002';
/** By then the remote configuration has arrived, if it comes at all. */
const DECIDE_AGAIN_AFTER = 10_000;

/**
 * Records how a visit goes while three things hold: the country has it, the customer agreed to it, and they are
 * signed in. One project is recorded in a run of the app; in another country it pauses.
 */
export class ClarityManager {
  private static instance: ClarityManager | undefined;
  private initialized = false;
  private initializedCountry: string | null = null;
  private listenerRegistered = false;
  /** Raised by each decision: one that was overtaken while it read the phone must not undo the newer. */
  private latest = 0;

  static getInstance(): ClarityManager {
    ClarityManager.instance ??= new ClarityManager();
    return ClarityManager.instance;
  }

  async start(): Promise<void> {
    this.registerConsentListener();
    await this.syncCapture();
    setTimeout(() => this.syncCapture(), DECIDE_AGAIN_AFTER);
  }

  stop(): void {
    this.latest += 1;
    this.pause();
  }

  private pause() {
    if (this.initialized) sessionCapture.pause();
  }

  async syncCapture(): Promise<void> {
    this.latest += 1;
    const decision = this.latest;
    const consent = await this.getPerformanceConsent();
    const isSignedIn = await inKeyValueStore.read(STORAGE_KEYS.IS_USER_LOGIN);
    const country = await inKeyValueStore.read(STORAGE_KEYS.COUNTRY_CODE);
    if (decision !== this.latest) return;

    const isOffered = country && ConfigManager.getInstance().isClarityEnabled(country);
    if (isOffered && consent === 'true' && isSignedIn === 'true') this.enableCapture(country);
    else this.pause();
  }

  /** "true" or "false"; null while the customer hasn't answered. */
  async getPerformanceConsent(): Promise<string | null> {
    const known = await inKeyValueStore.read(STORAGE_KEYS.Performance);
    if (known) return known;
    const status = await consentManager.getConsentStatusForCategory(PERFORMANCE_GROUP).catch(() => null);
    if (status !== 1 && status !== 0) return null;
    const consent = String(status === 1);
    inKeyValueStore.write(STORAGE_KEYS.Performance, consent);
    return consent;
  }

  private registerConsentListener() {
    if (this.listenerRegistered) return;
    try {
      consentManager.setBroadcastCategories([PERFORMANCE_GROUP]);
      consentManager.onChange(PERFORMANCE_GROUP, (_group, status) => this.onConsentChanged(status === 1));
      this.listenerRegistered = true;
    } catch {
      // The next start tries again.
    }
  }

  private async onConsentChanged(given: boolean) {
    await inKeyValueStore.write(STORAGE_KEYS.Performance, String(given));
    this.syncCapture();
  }

  private enableCapture(country: string) {
    if (!this.initialized) this.init(country);
    else if (this.initializedCountry === country) sessionCapture.resume();
    else this.pause();
  }

  private init(country: string) {
    const projectId = getClarityProjectId(country);
    if (!projectId) return;
    sessionCapture.start(projectId);
    this.initialized = true;
    this.initializedCountry = country;
    sessionCapture.onSessionStart(() => sessionCapture.setTag('country', country));
  }
}
