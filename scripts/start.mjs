/**
 * `npm start` and `npm run dev`: installs what is missing, builds the app if its sources changed, and serves it
 * with its sandbox. Runs on any Node.js from 20 on, before anything is installed.
 */
import { once } from 'node:events';
import { createServer } from 'node:net';
import { launch } from './launch.mjs';
import { buildWeb, prepare } from './prepare.mjs';

const dev = process.argv.includes('--dev');
const port = process.env.PORT ?? '4400';
const metroPort = process.env.METRO_PORT ?? String(Number(port) + 1);
const hosts = process.env.SANDBOX_HOST ? [process.env.SANDBOX_HOST] : ['127.0.0.1', '::1'];

async function isTaken(wanted, host) {
  const server = createServer().listen(Number(wanted), host);
  try {
    await once(server, 'listening');
    server.close();
    return false;
  } catch (error) {
    return error.code === 'EADDRINUSE';
  }
}

// Nobody wants to hear it after minutes of work.
for (const wanted of dev ? [port, metroPort] : [port]) {
  for (const host of hosts) {
    if (!(await isTaken(wanted, host))) continue;
    const command = `PORT=${Number(port) + 100} npm ${dev ? 'run dev' : 'start'}`;
    console.error(`Port ${wanted} is taken. Choose another: ${command}`);
    process.exit(1);
  }
}

await prepare();
if (!dev) await buildWeb();

const serve = (env) =>
  launch('node', ['--import', 'tsx', 'sandbox/serve.ts'], {
    stdio: 'inherit',
    env: { ...process.env, PORT: port, ...env },
  });

const children = [];
if (dev) {
  children.push(
    launch('expo', ['start', '--localhost', '--port', metroPort], {
      stdio: ['ignore', 'inherit', 'inherit'],
    }),
    serve({ METRO_PORT: metroPort }),
  );
} else {
  children.push(serve({}));
}

for (const child of children) {
  child.on('exit', (code) => {
    for (const other of children) other.kill();
    process.exitCode = code ?? 0;
  });
}
