/** `npm run build [web|android|ios …]`: makes the app's bundles in `dist/`, each in its own folder. */
import { prepare, run } from './prepare.mjs';

await prepare();
const named = process.argv.slice(2);
for (const platform of named.length ? named : ['web', 'android', 'ios']) {
  await run('npx', ['expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`]);
}
