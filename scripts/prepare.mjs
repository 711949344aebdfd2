import { spawn } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** The tools come from the project, the Node.js that it was built with among them. */
process.env.PATH = join(root, 'node_modules/.bin') + delimiter + process.env.PATH;
process.env.EXPO_OFFLINE = '1';
process.env.EXPO_NO_TELEMETRY = '1';
process.env.EXPO_NO_TYPESCRIPT_SETUP = '1';

/** Runs a command to its end; a failing one ends this process with its code. A quiet one speaks only when it fails. */
export function run(command, args, { quiet = false } = {}) {
  return new Promise((done) => {
    const output = quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit';
    const child = spawn(command, args, { cwd: root, stdio: output });
    const said = [];
    for (const stream of [child.stdout, child.stderr]) stream?.on('data', (part) => said.push(part));
    child.on('error', (error) => {
      console.error(error.message);
      process.exit(1);
    });
    child.on('close', (code) => {
      if (code) {
        process.stderr.write(Buffer.concat(said));
        process.exit(code);
      }
      done();
    });
  });
}

const changedAt = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

/** Installs the project's packages when they are missing or older than the lock file. */
export async function prepare() {
  const installed = join(root, 'node_modules/.package-lock.json');
  if (changedAt(installed) >= changedAt(join(root, 'package-lock.json'))) return;
  console.log('Installing what the app needs (a minute or two; only once) …');
  await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
}

function newest(path) {
  if (!existsSync(path)) return 0;
  if (!statSync(path).isDirectory()) return changedAt(path);
  return Math.max(changedAt(path), ...readdirSync(path).map((name) => newest(join(path, name))));
}

/** Whether the built web app is newer than everything that it is made of. */
export function webIsCurrent() {
  const built = changedAt(join(root, 'dist/web/index.html'));
  const sources = [
    'index.ts',
    'core',
    'package-lock.json',
    'app.config.ts',
    'build-values.ts',
    'babel.config.js',
  ];
  return built > Math.max(...sources.map((name) => newest(join(root, name))));
}
