/**
 * `npm run build [web|android|ios …]`: makes the app's bundles in `dist/`, side by side, each in its own folder. Beside
 * one for phones it also makes their projects, as `npx expo run:android` would, to prove that the configuration holds.
 * Android's bundle is also started.
 */
import { cpSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { root } from './launch.mjs';
import { begin, builtFrom, fingerprint, prepare } from './prepare.mjs';

/** The projects are made of these, in a folder of their own: the work tree stays as it is. */
function copyForProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'tuvora-projects-'));
  for (const name of ['app.config.ts', 'package.json']) cpSync(join(root, name), join(folder, name));
  for (const name of ['core', 'modules', 'node_modules', 'plugins'])
    symlinkSync(join(root, name), join(folder, name), 'junction');
  return folder;
}

await prepare();
const named = process.argv.slice(2);
const platforms = named.length ? named : ['web', 'android', 'ios'];
// Taken first: what is saved during the build may not be in it.
const sources = fingerprint();

const builds = platforms.map((platform) => [
  platform,
  begin(`The app for ${platform}`, 'expo', [
    'export',
    '--platform',
    platform,
    '--output-dir',
    `dist/${platform}`,
  ]),
]);
if (platforms.some((platform) => platform !== 'web')) {
  const folder = copyForProjects();
  const projects = begin('The projects for Android Studio and Xcode', 'expo', [
    'prebuild',
    '--no-install',
    folder,
  ]);
  if (!(await projects.follow())) process.exitCode = 1;
  rmSync(folder, { recursive: true });
}
for (const [platform, build] of builds) {
  if (!(await build.follow())) process.exitCode = 1;
  else if (platform === 'web') writeFileSync(builtFrom, sources);
  else if (platform === 'android') {
    const start = begin('The first moments of the app for Android', 'node', ['scripts/firstMoments.mjs']);
    if (!(await start.follow())) process.exitCode = 1;
  }
}
