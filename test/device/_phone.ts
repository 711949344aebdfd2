interface KeychainItem {
  username: string;
  password: string;
  guarded: boolean;
  /** Whether a new iPhone that is set up from this one's backup lacks it. */
  staysHere?: boolean;
}

/**
 * The phone that the modules of this folder share. A test reads and sets it:
 *
 *     phone.network.isConnected = false;
 *     phone.user.passesBiometrics = false;
 */
const fresh = () => ({
  keyValues: new Map<string, string>(),
  keychain: new Map<string, KeychainItem>(),
  /** An emulator has none. */
  hasSecureHardware: true,
  /** Some Android phones know a face too badly for secrets. */
  isFaceTrusted: true,
  /** Android: what was guarded by it can't be read any more. */
  hasLostScreenLock: false,
  files: new Map<string, Uint8Array>(),
  network: { type: 'wifi', isConnected: true as boolean | null, cellularGeneration: null as string | null },
  position: { latitude: 51.5072, longitude: -0.1276 },
  /** What the system goes on with while the app is away, and after it was ended. */
  tasks: new Set<string>(),
  pushToken: 'dGVzdC1waG9uZQ:APA91bH-token_of-this-phone',
  appleToken: 'a1b2c3d4'.repeat(8),
  /** Whether web pages have a copy of the app's cookies, as on an iPhone. */
  hasWebCookies: false,
  /** The notification that was tapped last. */
  lastTap: null as unknown,
  /** What the person who holds it does when the system asks. */
  user: {
    passesBiometrics: true,
    allowsNotifications: true,
    allowsLocation: true,
    /** What they choose in the pickers; null closes them. */
    picks: null as { uri: string; name: string; mimeType: string; size: number }[] | null,
  },
  /** Permissions by name, once the system has asked. */
  granted: {} as Record<string, boolean | undefined>,
  /** Addresses and texts that left the app, by the way they took. */
  handedOver: [] as { to: string; what: unknown }[],
});

export const phone = fresh();

export const resetDevice = () => Object.assign(phone, fresh());

/** A new iPhone, set up from the backup of the one before. */
export function restoreBackup() {
  for (const [service, { staysHere }] of phone.keychain) if (staysHere) phone.keychain.delete(service);
}
