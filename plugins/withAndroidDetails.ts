import { copyFileSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';

/** Puts a file of this folder into Android's project. */
const withFile = (config: ExpoConfig, name: string, place: string) =>
  withDangerousMod(config, [
    'android',
    (changed) => {
      const { projectRoot, platformProjectRoot } = changed.modRequest;
      const folder = join(platformProjectRoot, 'app/src/main', place);
      mkdirSync(folder, { recursive: true });
      copyFileSync(join(projectRoot, 'plugins', name), join(folder, name));
      return changed;
    },
  ]);

/** Puts code before or behind a line that Expo writes. */
function withCode(contents: string, line: string, { before = '', behind = '' }) {
  const place = `${line}\n`;
  const changed = before + place + behind;
  if (contents.includes(changed)) return contents;
  if (!contents.includes(place)) throw new Error(`Expo writes no line "${line.trim()}" any more.`);
  return contents.replace(place, changed);
}

/** Lets no request be repeated that may have been carried out: see `SendOnce.kt`. */
const withSendOnce = (config: ExpoConfig) =>
  withMainApplication(withFile(config, 'SendOnce.kt', 'java/tuvora'), (changed) => {
    changed.modResults.contents = withCode(changed.modResults.contents, '    super.onCreate()', {
      behind: '    tuvora.SendOnce.install(this)\n',
    });
    return changed;
  });

/** React Native asks the activity which link has opened the app, and leaves it with the first. */
const newLink = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

/** Lets no link and no message open twice: see `OpenOnce.kt`. */
const withOpenOnce = (config: ExpoConfig) =>
  withMainActivity(withFile(config, 'OpenOnce.kt', 'java/tuvora'), (changed) => {
    const { contents } = changed.modResults;
    const started = withCode(contents, '    super.onCreate(null)', {
      before: '    tuvora.OpenOnce.forgetOld(this, savedInstanceState)\n',
    });
    changed.modResults.contents = withCode(started, 'class MainActivity : ReactActivity() {', {
      behind: newLink,
    });
    return changed;
  });

const withOwnCode = (config: ExpoConfig) => withOpenOnce(withSendOnce(config));

/** What Expo has no settings for. The app asks `canOpenLink` about the schemes. */
export const withAndroidDetails = (config: ExpoConfig, askedSchemes: string[]) =>
  withAndroidManifest(withFile(withOwnCode(config), 'data_extraction_rules.xml', 'res/xml'), (changed) => {
    const { manifest } = changed.modResults;
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults);
    application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules';

    const declared = JSON.stringify(manifest.queries);
    const intent = askedSchemes
      .filter((scheme) => !declared.includes(`"${scheme}"`))
      .map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      }));
    if (intent.length) manifest.queries.push({ intent });
    return changed;
  });
