import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** Where Chrome and its kin are found, by system. */
const places = {
  linux() {
    const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
    const folders = (process.env.PATH ?? '').split(delimiter);
    return folders.flatMap((folder) => names.map((name) => join(folder, name)));
  },
  darwin() {
    const names = ['Google Chrome', 'Chromium', 'Microsoft Edge'];
    const folders = ['/Applications', join(process.env.HOME ?? '', 'Applications')];
    return folders.flatMap((folder) => names.map((name) => join(folder, `${name}.app/Contents/MacOS`, name)));
  },
  win32() {
    const names = ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'];
    const { PROGRAMFILES, 'PROGRAMFILES(X86)': older, LOCALAPPDATA } = process.env;
    const folders = [PROGRAMFILES, older, LOCALAPPDATA].filter(Boolean);
    return folders.flatMap((folder) => names.map((name) => join(folder, name)));
  },
};

/** On Linux a name on the path may be a stub that only tells how to install it. Windows opens a window instead. */
const starts = (path) =>
  process.platform !== 'linux' ||
  spawnSync(path, ['--version'], { stdio: 'ignore', timeout: 20_000 }).status === 0;

/**
 * The Chromium that the journeys run in: the one that CHROMIUM names, else an installed one, else, on Linux, the one
 * that ships in a package. Answers its path; what it needs beside it is set in this process's environment.
 */
export async function findBrowser() {
  // Chromium sets both as it starts, while its other threads read the environment. Where there is no room for them the
  // environment moves, and now and then Chromium crashes. Remove when Chromium leaves its environment alone.
  process.env.DBUS_SESSION_BUS_ADDRESS ??= 'disabled:';
  process.env.FC_FONTATIONS ??= '1';
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const installed = places[process.platform]?.().find((path) => existsSync(path) && starts(path));
  if (installed) return installed;
  if (process.platform !== 'linux') {
    console.error(
      'The journeys need a browser: install Google Chrome, or set CHROMIUM to the path of another.',
    );
    process.exit(1);
  }
  // The packaged browser brings its system libraries along, but unpacks them only where it expects none.
  process.env.AWS_LAMBDA_JS_RUNTIME ??= 'nodejs22.x';
  const { default: packaged } = await import('@sparticuz/chromium');
  return packaged.executablePath();
}
