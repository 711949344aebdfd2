/** `npm run build [web|android|ios …]`: makes the app's bundles in `dist/`, side by side, each in its own folder. */
import { writeFileSync } from 'node:fs';
import { begin, builtFrom, fingerprint, prepare } from './prepare.mjs';

await prepare();
const named = process.argv.slice(2);
// Taken first: what is saved during the build may not be in it.
const sources = fingerprint();

const builds = (named.length ? named : ['web', 'android', 'ios']).map((platform) => [
  platform,
  begin(`The app for ${platform}`, 'expo', [
    'export',
    '--platform',
    platform,
    '--output-dir',
    `dist/${platform}`,
  ]),
]);
for (const [platform, build] of builds) {
  if (!(await build.follow())) process.exitCode = 1;
  else if (platform === 'web') writeFileSync(builtFrom, sources);
}
