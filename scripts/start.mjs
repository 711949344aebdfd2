/**
 * `npm start` and `npm run dev`: installs what is missing, builds the app if its sources changed, and serves it
 * with its sandbox. Runs on any Node.js from 20 on, before anything is installed.
 */
import { launch } from './launch.mjs';
import { prepare, run, webIsCurrent } from './prepare.mjs';

const dev = process.argv.includes('--dev');
const port = process.env.PORT ?? '4400';

await prepare();
if (!dev && !webIsCurrent()) {
  console.log('Building the app for the browser (half a minute; only after changes) …');
  await run('node', ['scripts/build.mjs', 'web'], { quiet: true });
}

const serve = (env) =>
  launch('node', ['--import', 'tsx', 'sandbox/serve.ts'], {
    stdio: 'inherit',
    env: { ...process.env, PORT: port, ...env },
  });

const children = [];
if (dev) {
  const metroPort = process.env.METRO_PORT ?? String(Number(port) + 1);
  children.push(
    launch('expo', ['start', '--localhost', '--port', metroPort], {
      stdio: ['ignore', 'inherit', 'inherit'],
    }),
    serve({ METRO_PORT: metroPort }),
  );
} else {
  children.push(serve({}));
}

const stop = () => {
  for (const child of children) child.kill();
};
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
for (const child of children) {
  child.on('exit', (code) => {
    stop();
    process.exitCode = code ?? 0;
  });
}
