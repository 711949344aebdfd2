/**
 * The phone that the modules of this folder share. A test reads and sets it:
 *
 *     phone.network.isConnected = false;
 *     phone.user.passesBiometrics = false;
 */
const fresh = () => ({
  keyValues: new Map<string, string>(),
  keychain: new Map<string, { username: string; password: string; guarded: boolean }>(),
  files: new Map<string, Uint8Array>(),
  network: { type: 'wifi', isConnected: true as boolean | null, cellularGeneration: null as string | null },
  position: { latitude: 51.5072, longitude: -0.1276 },
  pushToken: 'dGVzdC1waG9uZQ:APA91bH-token_of-this-phone',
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
