import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Whatever a tool starts in its turn finds the project's programs first. */
process.env.PATH = join(root, 'node_modules/.bin') + delimiter + process.env.PATH;
process.env.EXPO_OFFLINE = '1';
process.env.EXPO_NO_TELEMETRY = '1';
process.env.EXPO_NO_TYPESCRIPT_SETUP = '1';

const isWindows = process.platform === 'win32';

/** The tools by their scripts: Windows can't start the launchers in `.bin` from here. */
const tools = {
  biome: '@biomejs/biome/bin/biome',
  expo: 'expo/bin/cli',
  jest: 'jest/bin/jest.js',
  playwright: '@playwright/test/cli.js',
  tsc: 'typescript/bin/tsc',
};

const inPackages = (path) => join(root, 'node_modules', path);

/** The project brings its own Node.js, since the machine's may be older. Before the first install there is no other. */
function ownNode() {
  const own = inPackages(isWindows ? 'node/bin/node.exe' : 'node/bin/node');
  return existsSync(own) ? own : process.execPath;
}

/** Starts `node`, `npm` or one of the tools, on any system. */
export function launch(command, args, options) {
  const settings = { cwd: root, ...options };
  if (command === 'npm') {
    // npm names its own script to what it runs. Else it is a launcher, which needs a shell on Windows.
    const { npm_execpath: script } = process.env;
    if (script?.endsWith('.js')) return spawn(process.execPath, [script, ...args], settings);
    return spawn('npm', args, { ...settings, shell: isWindows });
  }
  const script = command === 'node' ? [] : [inPackages(tools[command])];
  return spawn(ownNode(), [...script, ...args], settings);
}
