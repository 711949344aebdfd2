/**
 * `npm run build [web|android|ios …]`: makes the app's bundles in `dist/`, side by side, each in its own folder. Beside
 * one for phones it also makes their projects, as `npx expo run:android` would, to prove that the configuration holds.
 * Android's bundle is also started.
 *
 * Other commands get the web app that the sandbox serves, in `dist/sandbox`: nobody should publish that one.
 */
import {
  cpSync,
  existsSync,
  mkdirSync,
  readdirSync,
  renameSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { basename, join } from 'node:path';
import { root, temporaryFolder } from './launch.mjs';
import { begin, builtFrom, fingerprint, prepare } from './prepare.mjs';

const known = ['web', 'android', 'ios'];
const named = process.argv.slice(2);
const unknown = named.filter((name) => !known.includes(name));
if (unknown.length) {
  console.error(`There is no app for ${unknown.join(', ')}: say ${known.join(', ')}, or nothing for all.`);
  process.exit(1);
}

const platforms = named.length ? named : known;
// Started by another command, this builds for the sandbox.
const isRelease = process.env.npm_lifecycle_event === 'build';
const isServed = !isRelease && platforms.includes('web');
const values = join(root, '.env');
if (isRelease && existsSync(values)) process.loadEnvFile(values);

/** The projects are made of these, in a folder of their own: the work tree stays as it is. */
function copyForProjects() {
  const folder = temporaryFolder('projects');
  for (const name of ['app.config.ts', 'package.json']) cpSync(join(root, name), join(folder, name));
  for (const name of ['core', 'modules', 'node_modules', 'plugins'])
    symlinkSync(join(root, name), join(folder, name), 'junction');
  return folder;
}

/** Source maps show the app's sources, so they lie beside what is published. */
function takeMapsOut() {
  const [app, maps] = [join(root, 'dist/web'), join(root, 'dist/web.maps')];
  rmSync(maps, { recursive: true, force: true });
  mkdirSync(maps);
  for (const file of readdirSync(app, { recursive: true })) {
    if (file.endsWith('.map')) renameSync(join(app, file), join(maps, basename(file)));
  }
}

await prepare();
// Says once what is wrong with the values, before the work begins.
const { tsImport } = await import('tsx/esm/api');
const { readBuildValues } = await tsImport('../core/src/platform/buildValueList.ts', import.meta.url);
try {
  readBuildValues(process.env);
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
// Taken first: what is saved during the build may not be in it.
const sources = fingerprint();
if (isServed) rmSync(builtFrom, { force: true });

const builds = platforms.map((platform) => [
  platform,
  begin(`The app for ${platform}`, 'expo', [
    'export',
    '--platform',
    platform,
    '--output-dir',
    `dist/${platform === 'web' && isServed ? 'sandbox' : platform}`,
    ...(platform === 'web' && !isServed ? ['--source-maps'] : []),
  ]),
]);
if (platforms.some((platform) => platform !== 'web')) {
  const projects = begin('The projects for Android Studio and Xcode', 'expo', [
    'prebuild',
    '--no-install',
    copyForProjects(),
  ]);
  if (!(await projects.follow())) process.exitCode = 1;
}
for (const [platform, build] of builds) {
  if (!(await build.follow())) process.exitCode = 1;
  else if (platform === 'web' && isServed) writeFileSync(builtFrom, sources);
  else if (platform === 'web') takeMapsOut();
  else if (platform === 'android') {
    const start = begin('The first moments of the app for Android', 'node', ['scripts/firstMoments.mjs']);
    if (!(await start.follow())) process.exitCode = 1;
  }
}
