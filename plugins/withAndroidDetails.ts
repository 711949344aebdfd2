import { copyFileSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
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

const appStart = '    super.onCreate()\n';
const sendOnce = '    tuvora.SendOnce.install(this)\n';

/** Lets no request be repeated that may have been carried out: see `SendOnce.kt`. */
const withSendOnce = (config: ExpoConfig) =>
  withMainApplication(withFile(config, 'SendOnce.kt', 'java/tuvora'), (changed) => {
    const { contents } = changed.modResults;
    if (contents.includes(sendOnce)) return changed;
    if (!contents.includes(appStart)) throw new Error(`MainApplication.kt has no line "${appStart.trim()}".`);
    changed.modResults.contents = contents.replace(appStart, appStart + sendOnce);
    return changed;
  });

/** What Expo has no settings for. The app asks `canOpenLink` about the schemes. */
export const withAndroidDetails = (config: ExpoConfig, askedSchemes: string[]) =>
  withAndroidManifest(withFile(withSendOnce(config), 'data_extraction_rules.xml', 'res/xml'), (changed) => {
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
