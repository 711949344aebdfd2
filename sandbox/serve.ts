import { createReadStream, existsSync, readFileSync, statSync, watch } from 'node:fs';
import { createServer, request as forward, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import { tsImport } from 'tsx/esm/api';
import { withPhoneFrame } from './phoneFrame';
import { createSandbox, WORLD } from './sandbox';
import { welcome } from './welcome';

/** Serves the app and its back end at one address: the built app, or (with METRO_PORT) the one being edited. */
const port = Number(process.env.PORT ?? 4400);
const metro = Number(process.env.METRO_PORT ?? 0);
const built = join(__dirname, '../dist/web');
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
  });
}
if (metro) followChanges();

const backEnd = /^\/(gateway|services|sandbox)\/|^\/(gb|de|nl|fr|dk)\/.*(?<!\.html)$/;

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

async function answerRequest(incoming: IncomingMessage, outgoing: ServerResponse) {
  const hasBody = incoming.method !== 'GET' && incoming.method !== 'HEAD';
  const response = await answer(
    new Request(`http://${incoming.headers.host ?? 'localhost'}${incoming.url}`, {
      method: incoming.method,
      headers: incoming.headers as Record<string, string>,
      ...(hasBody ? { body: Readable.toWeb(incoming) as ReadableStream, duplex: 'half' } : {}),
    } as RequestInit),
  );
  const cookies = response.headers.getSetCookie();
  const headers = Object.fromEntries([...response.headers].filter(([name]) => name !== 'set-cookie'));
  outgoing.writeHead(response.status, { ...headers, ...(cookies.length ? { 'set-cookie': cookies } : {}) });
  if (response.body) await pipeline(Readable.fromWeb(response.body as never), outgoing);
  else outgoing.end();
}

/** A file of the built app; every other path is the app itself, which finds its way from the address. */
function answerFile(path: string, incoming: IncomingMessage, outgoing: ServerResponse) {
  const file = join(built, normalize(decodeURIComponent(path)));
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
  return createReadStream(file).pipe(outgoing);
}

/** A page outside the app that draws the widgets of one file of `e2e/gallery`. */
const galleryPage = (name: string) => `<!doctype html><html lang="en"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>${name}</title>
<style>html,body{height:100%;margin:0}#root{display:flex;height:100%}</style></head><body><div id="root"></div>
<script src="/e2e/gallery/${name}.bundle?platform=web&dev=true&hot=false&lazy=false&transform.engine=hermes&transform.reactCompiler=true"></script>
</body></html>`;

/** Hands a request to the bundler that watches the sources. */
function askMetro(incoming: IncomingMessage, outgoing: ServerResponse) {
  const headers = { ...incoming.headers, 'accept-encoding': 'identity' };
  const passed = forward(
    { port: metro, path: incoming.url, method: incoming.method, headers },
    (response) => {
      if (!response.headers['content-type']?.includes('text/html')) {
        outgoing.writeHead(response.statusCode ?? 502, response.headers);
        return response.pipe(outgoing);
      }
      const parts: Buffer[] = [];
      response.on('data', (part) => parts.push(part));
      response.on('end', () => {
        const { 'content-length': _, ...rest } = response.headers;
        outgoing
          .writeHead(response.statusCode ?? 502, { ...rest, ...worldFor(incoming) })
          .end(withPhoneFrame(Buffer.concat(parts).toString()));
      });
      return undefined;
    },
  );
  passed.on('error', () =>
    outgoing.writeHead(502).end('The bundler is still starting. Try again in a moment.'),
  );
  incoming.pipe(passed);
}

const server = createServer((incoming, outgoing) => {
  const path = (incoming.url ?? '/').split('?')[0] ?? '/';
  if (backEnd.test(path)) {
    answerRequest(incoming, outgoing).catch((error) => {
      // Whoever closes the page before the answer is through misses nothing.
      if (outgoing.destroyed) return;
      console.error(error);
      if (!outgoing.headersSent) outgoing.writeHead(500);
      outgoing.end();
    });
  } else if (metro && /^\/gallery\/[\w-]+$/.test(path)) {
    outgoing
      .writeHead(200, { 'content-type': types['.html'] })
      .end(galleryPage(path.slice('/gallery/'.length)));
  } else if (metro) askMetro(incoming, outgoing);
  else answerFile(path, incoming, outgoing);
});

// Live reload speaks over web sockets.
server.on('upgrade', (incoming, socket, head) => {
  if (!metro) return socket.destroy();
  const peer = connect(metro, 'localhost', () => {
    const headers = Object.entries(incoming.headers).map(([name, value]) => `${name}: ${value}`);
    peer.write(`GET ${incoming.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
    peer.write(head);
    socket.pipe(peer).pipe(socket);
  });
  peer.on('error', () => socket.destroy());
  socket.on('error', () => peer.destroy());
  return undefined;
});

server.on('error', (error: NodeJS.ErrnoException) => {
  const taken = error.code === 'EADDRINUSE';
  console.error(taken ? `Port ${port} is taken. Choose another: PORT=4500 npm start` : error);
  process.exit(1);
});

server.listen(port, () => console.log(welcome(`http://localhost:${port}`)));
