import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { request } from 'node:http';
import { connect } from 'node:net';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';

const servers: ChildProcess[] = [];

/** Starts the real server, as `npm start` does, and answers its port. */
async function start(settings: Record<string, string> = {}) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/serve.ts'], {
    cwd: join(__dirname, '..'),
    env: { ...process.env, PORT: '0', METRO_PORT: '0', SANDBOX_HOST: '', ...settings },
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  servers.push(server);
  const [said] = await once(server.stdout, 'data');
  return Number(/localhost:(\d+)/.exec(String(said))?.[1]);
}

let port: number;
beforeAll(async () => {
  port = await start();
});
afterAll(() => {
  for (const server of servers) server.kill();
});

/** Sends a request as it is written, which `fetch` wouldn't, and answers the status. */
function statusOf(line: string, headers = {}, body?: string | Buffer) {
  const [method, path] = line.split(' ');
  return new Promise((done, fail) => {
    const sent = request({ host: '127.0.0.1', port, method, path, headers, agent: false }, (response) => {
      done(response.statusCode);
      sent.destroy();
    });
    sent.on('error', fail).end(body);
  });
}

const tooMuch = 33 * 1024 * 1024;

test.each<[string, number, headers?: object, body?: string | Buffer]>([
  ['GET /100%', 400],
  ['GET /gb/en/100%.model.json', 400],
  ['GET /gbnull', 400],
  ['GET /%00.js', 404],
  ['GET /../../package.json', 404],
  ['GET /%2e%2e/%2e%2e/package.json', 404],
  ['OPTIONS *', 400],
  ['TRACE /gateway/graphql', 400],
  ['GET /sandbox/customers', 400, { host: 'no host' }],
  ['POST /gateway/graphql', 400, {}, '{'],
  ['POST /sandbox/faults', 400, {}, 'null'],
  ['POST /gateway/forms/told', 413, { 'content-length': tooMuch }],
  ['POST /gateway/forms/untold', 413, { 'transfer-encoding': 'chunked' }, Buffer.alloc(tooMuch)],
])('%s is answered with %d, and the server goes on', async (...[line, status, headers, body]) => {
  expect(await statusOf(line, headers, body)).toBe(status);
  expect(await statusOf('GET /sandbox/customers')).toBe(200);
});

const isReached = (host: string, at: number) =>
  new Promise((done) => {
    const socket = connect(at, host, () => done(Boolean(socket.destroy()))).on('error', () => done(false));
  });

test('only this machine reaches it, unless it is opened to the network', async () => {
  const opened = await start({ SANDBOX_HOST: '0.0.0.0' });
  for (const { address, internal, family } of Object.values(networkInterfaces()).flatMap(
    (all) => all ?? [],
  )) {
    if (address === '::1') expect(await isReached(address, port)).toBe(true);
    if (family !== 'IPv4') continue;
    expect([address, await isReached(address, port)]).toEqual([address, internal]);
    expect([address, await isReached(address, opened)]).toEqual([address, true]);
  }
});
