import type { Country } from '@sandbox/core/customers';
import type { Feature } from '@sandbox/core/feature';
import type { RemoteConfigContent } from '@/common/remote/ConfigManager';
import { defaultBuildValues } from '@/platform/buildValueList';
import { escapeHtml, servicePage } from './servicePage';

const everywhere: Country[] = ['GB', 'DE', 'NL', 'FR', 'DK'];

/**
 * The countries share one and the same value, which works because lay() copies instead of writing
 * into it.
 */
const forEach = <Value>(value: Value) =>
  Object.fromEntries(everywhere.map((country) => [country, value])) as Record<Country, Value>;

const content = (origin: string): RemoteConfigContent => ({
  'app-meta': {
    [defaultBuildValues.ENV]: {
      // Nobody is asked for their position unless a journey wants it.
      locationService: [],
      locationServiceDistanceCheck: everywhere,
      bgLocationInfoPopup: false,
      biometricEnrollment: everywhere,
      biometricLogin: everywhere,
      clarity: ['GB', 'DE', 'NL'],
      isReviewPopupEnabled: true,
      reviewPopupIntervalInDays: 90,
      skipEnrollmentScreen: 7,
      DK: { showDanishVariant: true },
    },
  },
  whitelistLocationForUsers: [],
  'versions-info-1': {
    [defaultBuildValues.ENV]: forEach({ softVersion: '1.0.0', hardVersion: '1.0.0' }),
  },
  'app-download-links': { ios: `${origin}/services/store/ios`, android: `${origin}/services/store/android` },
});

type Settings = Record<string, unknown>;
/**
 * Arrays and null don’t count as settings, so lay() replaces a list of countries whole and never
 * mixes two.
 */
const isSettings = (value: unknown): value is Settings =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function lay(over: Settings, base: Settings): Settings {
  const merged = { ...base };
  for (const [name, value] of Object.entries(over)) {
    const known = merged[name];
    // Goes deeper only where both sides are objects. A softVersion of 2.0.0 for GB thus keeps GB’s
    // hardVersion at 1.0.0 and leaves DE untouched.
    merged[name] = isSettings(value) && isSettings(known) ? lay(value, known) : value;
  }
  return merged;
}

/**
 * Settings that change without a new app. A test changes its own world's, by the parts that differ:
 * `POST /services/remote-config {"versions-info-1": {"SANDBOX": {"GB": {"softVersion": "2.0.0"}}}}`.
 */
export const remoteConfig: Feature = {
  services(app) {
    app.get('/remote-config', (context) => {
      const changes = context.get('world').part<Settings>('remote-config', () => ({}));
      const { origin } = new URL(context.req.url);
      // The settings go out as a string inside the JSON, so the reader parses twice.
      return context.json({ content: JSON.stringify(lay(changes, content(origin) as Settings)) });
    });
    app.post('/remote-config', async (context) => {
      const changes = context.get('world').part<Settings>('remote-config', () => ({}));
      // New changes lie over earlier ones, so posts add up. Object.assign writes into the object
      // the world holds; a mere new object would be lost after the request.
      Object.assign(changes, lay(await context.req.json<Settings>(), changes));
      return context.json(changes);
    });
    app.get('/store/:system', (context) => {
      const store = context.req.param('system') === 'ios' ? 'App Store' : 'Play Store';
      const body = `<h1>Tuvora</h1><p>Here the ${escapeHtml(store)} would offer the newest version.</p>`;
      return servicePage(context, { title: `Tuvora – ${store}`, body });
    });
  },
};
