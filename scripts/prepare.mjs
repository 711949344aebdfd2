import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { PassThrough } from 'node:stream';
import { text } from 'node:stream/consumers';
import { launch, root } from './launch.mjs';

/** Runs a command to its end; a failing one ends this process with its code. A quiet one speaks only when it fails. */
export function run(command, args, { quiet = false } = {}) {
  return new Promise((done) => {
    const output = quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit';
    const child = launch(command, args, { stdio: output });
    const said = [];
    for (const stream of [child.stdout, child.stderr]) stream?.on('data', (part) => said.push(part));
    child.on('error', (error) => {
      console.error(error.message);
      process.exit(1);
    });
    child.on('close', (code) => {
      if (code === 0) return done();
      process.stderr.write(Buffer.concat(said));
      // One that was told to end has no code.
      return process.exit(code ?? 1);
    });
  });
}

/**
 * Starts a command beside others. It keeps what it has to say until `follow` is called, so that each speaks in its
 * turn; `follow` answers whether it ended well.
 */
export function begin(title, command, args, env = {}) {
  const colours = process.stdout.isTTY ? { FORCE_COLOR: '1' } : {};
  const child = launch(command, args, {
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, ...colours, ...env },
  });
  const said = new PassThrough();
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (part) => said.write(part));
  child.on('error', (error) => said.write(`${error.message}\n`));
  const ended = new Promise((done) => child.on('close', done)).finally(() => said.end());
  return {
    title,
    /** A quiet one speaks only when it fails. */
    async follow({ quiet = false } = {}) {
      console.log(`\n${title}`);
      if (quiet && (await ended) === 0) return true;
      for await (const part of said) process.stdout.write(part);
      return (await ended) === 0;
    },
  };
}

const changedAt = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

/** Else npm would go on asking for minutes without a word. An error number of HTTP is an answer too. */
async function sayWhenRegistryIsSilent() {
  const ping = launch('npm', ['ping', '--fetch-retries=0', '--fetch-timeout=15000'], {
    stdio: ['ignore', 'ignore', 'pipe'],
  });
  const said = await text(ping.stderr);
  const [, code] = /code (\w+)/.exec(said) ?? [];
  if (code && !/^E\d+$/.test(code)) {
    console.error(
      "The package registry doesn't answer. Is there a connection, and npm's proxy set? Still trying …",
    );
  }
}

/** Installs the project's packages when they are missing or older than the lock file. */
export async function prepare() {
  const installed = join(root, 'node_modules/.package-lock.json');
  if (changedAt(installed) >= changedAt(join(root, 'package-lock.json'))) return;
  console.log('Installing what the app needs (a minute or two; only once) …');
  void sayWhenRegistryIsSilent();
  await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
}

/** What the web app is made of. */
const sources = [
  'index.ts',
  'core',
  'public',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'package.json',
  'package-lock.json',
];

const isForTests = (file) => /(\.test|\bfixtures)\.tsx?$/.test(file);

const filesIn = (path) =>
  statSync(join(root, path)).isDirectory()
    ? readdirSync(join(root, path)).flatMap((name) => filesIn(`${path}/${name}`))
    : [path];

/** Changes with every file and every build value that goes into the app. */
export function fingerprint() {
  const hash = createHash('sha1');
  const files = sources.flatMap(filesIn).filter((file) => !isForTests(file));
  for (const file of files.sort()) hash.update(file).update(readFileSync(join(root, file)));
  const values = Object.entries(process.env).filter(([name]) => name.startsWith('TUVORA_'));
  return hash.update(JSON.stringify(values.sort())).digest('hex');
}

/** Where a build for the sandbox notes the fingerprint of its sources. */
export const builtFrom = join(root, 'dist/sandbox.sources');

/** Whether the app that the sandbox serves was made of the sources as they are now. */
export const webIsCurrent = () =>
  existsSync(join(root, 'dist/sandbox/index.html')) &&
  existsSync(builtFrom) &&
  readFileSync(builtFrom, 'utf8') === fingerprint();

/** Builds what the sandbox serves, unless it is there already. */
export async function buildWeb() {
  if (webIsCurrent()) return;
  console.log('Building the app for the browser (half a minute; only after changes) …');
  await run('node', ['scripts/build.mjs', 'web'], { quiet: true });
}
