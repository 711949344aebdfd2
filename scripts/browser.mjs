import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

const starts = (path, env = process.env) =>
  spawnSync(path, ['--version'], { stdio: 'ignore', timeout: 20_000, env }).status === 0;

/**
 * The Chromium that the journeys run in: the one that CHROMIUM names, else one on the path, else the one that
 * ships in a package. Answers its path; what it needs beside it is set in this process's environment.
 */
export async function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const installed = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find((path) => existsSync(path) && starts(path));
  if (installed) return installed;
  // The packaged browser brings its system libraries along, but unpacks them only where it expects none.
  process.env.AWS_LAMBDA_JS_RUNTIME ??= 'nodejs22.x';
  const { default: packaged } = await import('@sparticuz/chromium');
  return packaged.executablePath();
}
