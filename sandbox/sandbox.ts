import { parse } from 'graphql';
import { Hono } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { contentHost, sites } from './core/content';
import { type Country, languageOf } from './core/customers';
import { inLocale } from './core/errorTexts';
import { answerOf, type Fault, takeFault } from './core/faults';
import { type Call, type Env, GatewayError } from './core/feature';
import { graphqlGateway, rootFields } from './core/graphql';
import { worldOf } from './core/world';
import { features } from './features';

/** The cookie that tells browser profiles apart. */
export const WORLD = 'sandbox_world';
const SESSION = 'sandbox_session';

/**
 * The local back end: the gateway, the content host of five countries and the outside services, as one function
 * from request to response. The unit tests call it in process, the browser over HTTP.
 */
export function createSandbox(): (request: Request) => Promise<Response> {
  const app = new Hono<Env>();
  const answerDocument = graphqlGateway(features);
  const answerContent = contentHost(features);

  app.onError((error, context) => {
    if (error instanceof GatewayError) {
      const { code } = error.extensions;
      return context.json(
        { code, message: inLocale(error.message, context.req.header('locale')) },
        (error.status === 200 ? 400 : error.status) as 400,
      );
    }
    console.error(error);
    return context.json({ code: 'INTERNAL', message: error.message }, 500);
  });

  app.use(async (context, next) => {
    const world = worldOf(getCookie(context, WORLD));
    context.set('world', world);
    context.set('customer', world.customerOfSession(getCookie(context, SESSION)));
    if (getCookie(context, WORLD) !== world.id)
      setCookie(context, WORLD, world.id, { path: '/', httpOnly: true });
    if (!context.req.path.startsWith('/sandbox/')) {
      const fault = takeFault(world.faults, [context.req.path]);
      const answer = fault && (await answerOf(fault));
      if (answer) return answer;
    }
    return next();
  });

  // What a test or a curious developer tells the sandbox.
  app.post('/sandbox/faults', async (context) => {
    context.get('world').faults.push(await context.req.json<Fault>());
    return context.json({ ok: true });
  });
  app.delete('/sandbox/faults', (context) => {
    context.get('world').faults.length = 0;
    return context.json({ ok: true });
  });
  app.post('/sandbox/sign-in', async (context) => {
    const { name } = await context.req.json<{ name: string }>();
    const world = context.get('world');
    const customer = world.customerByEmail(`${name}@tuvora.example`);
    if (!customer) return context.notFound();
    setCookie(context, SESSION, world.openSession(customer), { path: '/', httpOnly: true });
    return context.json({ ...customer, language: languageOf[customer.country] });
  });
  app.get('/sandbox/customers', (context) => context.json(context.get('world').customers));

  app.post('/gateway/graphql', async (context) => {
    const { query = '', variables = {} } = await context.req.json<{ query?: string; variables?: object }>();
    const world = context.get('world');
    const fault = world.faults.length ? takeFault(world.faults, rootFieldsOf(query)) : undefined;
    const answer = fault && (await answerOf(fault));
    if (answer) return answer;
    const call: Call = {
      world,
      customer: context.get('customer'),
      country: (context.req.header('country') ?? 'GB') as Country,
      header: (name) => context.req.header(name),
      origin: new URL(context.req.url).origin,
      setSession(token) {
        if (token === null) world.endedSessions.add(getCookie(context, SESSION) ?? '');
        setCookie(context, SESSION, token ?? '', {
          path: '/',
          httpOnly: true,
          ...(token ? {} : { maxAge: 0 }),
        });
      },
    };
    return answerDocument(context, query, variables as Record<string, unknown>, call);
  });

  const gateway = new Hono<Env>();
  const services = new Hono<Env>();
  for (const feature of features) {
    feature.rest?.(gateway);
    feature.services?.(services);
  }
  app.route('/gateway', gateway);
  app.route('/services', services);

  for (const site of sites) {
    app.get(`/${site}/*`, async (context, next) => {
      const path = decodeURI(context.req.path.slice(site.length + 1));
      return answerContent(context, site, path) ?? next();
    });
  }

  return async (request) => app.fetch(request);
}

function rootFieldsOf(query: string) {
  try {
    return rootFields(parse(query));
  } catch {
    return [];
  }
}
