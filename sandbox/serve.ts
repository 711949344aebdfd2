import { once } from 'node:events';
import { createReadStream, existsSync, readFileSync, statSync, watch } from 'node:fs';
import { createServer, request as forward, type IncomingMessage, type ServerResponse } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { type Duplex, Readable } from 'node:stream';
import { text } from 'node:stream/consumers';
import { pipeline } from 'node:stream/promises';
import { tsImport } from 'tsx/esm/api';
import { LOST } from './core/faults';
import { withPhoneFrame } from './phoneFrame';
import { createSandbox, WORLD } from './sandbox';
import { welcome } from './welcome';

/** Serves the app and its back end at one address: the built app, or (with METRO_PORT) the one being edited. */
const port = Number(process.env.PORT ?? 4400);
const metro = Number(process.env.METRO_PORT ?? 0);
/**
 * Anybody who reaches the sandbox can sign in as anybody, so it listens to this machine alone, at both addresses that
 * "localhost" may mean. SANDBOX_HOST=0.0.0.0 opens it to the network, for a real phone.
 */
const hosts = process.env.SANDBOX_HOST ? [process.env.SANDBOX_HOST] : ['127.0.0.1', '::1'];
/** Room for a form with a few photos. */
const LARGEST_BODY = 32 * 1024 * 1024;
const built = join(__dirname, '../dist/sandbox');
let answer = createSandbox();

/** Takes every saved change while it runs. One that doesn't compile is reported, and the last good one goes on. */
function followChanges() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  watch(__dirname, { recursive: true }, () => {
    clearTimeout(timer);
    timer = setTimeout(async () => {
      try {
        answer = (await tsImport('./sandbox.ts', __filename)).createSandbox();
      } catch (error) {
        console.error(error);
      }
    }, 300);
  }).on('error', console.error);
}
if (metro) followChanges();

const backEnd = /^\/(gateway|services|sandbox)\/|^\/(gb|de|nl|fr|dk)\/.*(?<!\.html)$/;
/** A host's address with a missing path behind it, such as "/gbundefined": the back end's to refuse. */
const hostWithoutValue = /^\/\w+(undefined|null|\[object Object\])/;

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
  '.ico': 'image/x-icon',
};

/** The page brings its world along: all that it asks for at once would otherwise get a world each. */
const worldFor = ({ headers }: IncomingMessage) =>
  headers.cookie?.includes(`${WORLD}=`)
    ? {}
    : { 'set-cookie': `${WORLD}=${crypto.randomUUID()}; Path=/; HttpOnly` };

/** A request that can't be served as it came. */
class Refusal extends Error {
  constructor(readonly status: number) {
    super();
  }
}

/** What `read` makes of a request; one that it can't read is a bad one. */
function readOr400<Value>(read: () => Value): Value {
  try {
    return read();
  } catch {
    throw new Refusal(400);
  }
}

/** Counts as it reads, since a body needn't tell its length. What is too much is dropped: its sender can't hear yet. */
async function bodyOf(incoming: IncomingMessage) {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of incoming) {
    size += part.length;
    if (size <= LARGEST_BODY) parts.push(part);
  }
  if (size > LARGEST_BODY) throw new Refusal(413);
  return size ? Buffer.concat(parts) : undefined;
}

async function answerRequest(incoming: IncomingMessage, outgoing: ServerResponse) {
  const { method, url, headers: sent } = incoming;
  const init = { method, headers: sent as Record<string, string>, body: await bodyOf(incoming) };
  const response = await answer(
    readOr400(() => new Request(`http://${sent.host ?? 'localhost'}${url}`, init)),
  );
  if (response.headers.has(LOST)) return outgoing.destroy();
  const cookies = response.headers.getSetCookie();
  const headers = Object.fromEntries([...response.headers].filter(([name]) => name !== 'set-cookie'));
  outgoing.writeHead(response.status, { ...headers, ...(cookies.length ? { 'set-cookie': cookies } : {}) });
  if (response.body) await pipeline(Readable.fromWeb(response.body as never), outgoing);
  else outgoing.end();
}

/** A file of the built app; every other path is the app itself, which finds its way from the address. */
function answerFile(path: string, incoming: IncomingMessage, outgoing: ServerResponse) {
  const file = join(built, normalize(path));
  const found =
    file.startsWith(built) && extname(file) !== '.html' && existsSync(file) && statSync(file).isFile();
  if (!found && extname(path) && extname(path) !== '.html') return outgoing.writeHead(404).end();
  if (!found) {
    const html = withPhoneFrame(readFileSync(join(built, 'index.html'), 'utf8'));
    return outgoing
      .writeHead(200, { 'content-type': types['.html'], 'cache-control': 'no-cache', ...worldFor(incoming) })
      .end(html);
  }
  outgoing.writeHead(200, {
    'content-type': types[extname(file)] ?? 'application/octet-stream',
    'cache-control': /\/_expo\/|\/assets\//.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
  });
  return pipeline(createReadStream(file), outgoing);
}

/** A page outside the app that draws the widgets of one file of `e2e/gallery`. */
const galleryPage = (name: string) => `<!doctype html><html lang="en"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>${name}</title>
<style>html,body{height:100%;margin:0}#root{display:flex;height:100%}</style></head><body><div id="root"></div>
<script src="/e2e/gallery/${name}.bundle?platform=web&dev=true&hot=false&lazy=false&transform.engine=hermes&transform.reactCompiler=true"></script>
</body></html>`;

/** Hands a request to the bundler that watches the sources. */
async function askMetro(incoming: IncomingMessage, outgoing: ServerResponse) {
  const headers = { ...incoming.headers, 'accept-encoding': 'identity' };
  const body = await bodyOf(incoming);
  const response = await new Promise<IncomingMessage | undefined>((done) =>
    forward({ host: '127.0.0.1', port: metro, path: incoming.url, method: incoming.method, headers }, done)
      .on('error', () => done(undefined))
      .end(body),
  );
  if (!response) return outgoing.writeHead(502).end('The bundler is still starting. Try again in a moment.');
  const status = response.statusCode ?? 502;
  if (!response.headers['content-type']?.includes('text/html'))
    return pipeline(response, outgoing.writeHead(status, response.headers));
  const { 'content-length': _, ...rest } = response.headers;
  const html = withPhoneFrame(await text(response));
  return outgoing.writeHead(status, { ...rest, ...worldFor(incoming) }).end(html);
}

async function route(incoming: IncomingMessage, outgoing: ServerResponse) {
  const path = readOr400(() => decodeURIComponent(incoming.url?.split('?')[0] ?? ''));
  if (!path.startsWith('/')) throw new Refusal(400);
  if (Number(incoming.headers['content-length']) > LARGEST_BODY) throw new Refusal(413);
  if (backEnd.test(path) || hostWithoutValue.test(path)) return answerRequest(incoming, outgoing);
  if (!metro) return answerFile(path, incoming, outgoing);
  const [, gallery] = /^\/gallery\/([\w-]+)$/.exec(path) ?? [];
  if (gallery) return outgoing.writeHead(200, { 'content-type': types['.html'] }).end(galleryPage(gallery));
  return askMetro(incoming, outgoing);
}

/** Whatever goes wrong costs that request, never the process. */
function serve(incoming: IncomingMessage, outgoing: ServerResponse) {
  route(incoming, outgoing).catch((error) => {
    // Whoever closes the page before the answer is through misses nothing.
    if (outgoing.destroyed) return;
    if (!(error instanceof Refusal)) console.error(error);
    if (!outgoing.headersSent) outgoing.writeHead(error instanceof Refusal ? error.status : 500);
    outgoing.end();
  });
}

/** Live reload speaks over web sockets. */
function passUpgrade(incoming: IncomingMessage, socket: Duplex, head: Buffer) {
  if (!metro) return socket.destroy();
  const peer = connect(metro, '127.0.0.1', () => {
    const headers = Object.entries(incoming.headers).map(([name, value]) => `${name}: ${value}`);
    peer.write(`GET ${incoming.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
    peer.write(head);
    socket.pipe(peer).pipe(socket);
  });
  peer.on('error', () => socket.destroy());
  socket.on('error', () => peer.destroy());
  return undefined;
}

async function listen() {
  let chosen = port;
  for (const host of hosts) {
    const server = createServer(serve).on('upgrade', passUpgrade).listen(chosen, host);
    try {
      await once(server, 'listening');
      // PORT=0 takes any that is free.
      chosen = (server.address() as AddressInfo).port;
    } catch (error) {
      const taken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
      // Not every machine has IPv6.
      if (!taken && host !== hosts[0]) continue;
      console.error(taken ? `Port ${chosen} is taken. Choose another: PORT=4500 npm start` : error);
      process.exit(1);
    }
  }
  console.log(welcome(`http://localhost:${chosen}`));
}

listen();
