/*
 * Answers the REST calls that order a replacement SIM, list the waiting orders, check a number and
 * block or unblock a line. Both order paths end in one function, which finds the customer's own
 * line and makes its checks before it changes anything. Orders go into the world's shared list,
 * which sims.ts reads and shortens when a SIM is activated.
 */
import { customerOf, type Env, type Feature, GatewayError } from '@sandbox/core/feature';
import { type Line, lineOf, linesOf, ownLine } from '@sandbox/core/lines';
import { orderReplacement, simOrders } from '@sandbox/core/simOrders';
import type { Context } from 'hono';

const ownLineOf = (context: Context<Env>, msisdn: string): Line =>
  ownLine({ world: context.get('world'), customer: customerOf(context) }, msisdn);

/**
 * Takes undefined as well, so an unknown number and one that was never activated get the same
 * answer.
 */
function requireActive(line: Line | undefined) {
  if (!line?.activatedOn)
    throw new GatewayError('This number is not active.', { code: 'INACTIVE_MSISDN' }, 400);
}

/** Why a SIM is replaced that nobody may use until then. An eSIM comes at once. */
const LOST = 'lost/stolen';

/** A number in use gets one replacement at a time. */
function replace(context: Context<Env>, msisdn: string, isESim: boolean, reason: string | undefined) {
  const line = ownLineOf(context, msisdn);
  requireActive(line);
  // Has to come before the block and the order below: a refused request must leave the line as it
  // was.
  if (simOrders(context.get('world')).some((order) => order.msisdn === line.number.msisdn))
    throw new GatewayError('A new SIM is on its way already.', { code: 'request_already_exist' }, 400);
  if (reason === LOST && !isESim) line.isBlocked = true;
  const { orderId } = orderReplacement(context.get('world'), line.number.msisdn, isESim);
  return context.json({ orderId, msisdn: line.number.msisdn });
}

/** The plain paths about SIM cards: ordering a new one, and reporting one as lost. */
export const simPaths: Feature = {
  rest(app) {
    app.get('/api/v1/sim-swap/get-prfm-request', (context) => {
      const own = customerOf(context).numbers.map(({ msisdn }) => msisdn);
      const waiting = simOrders(context.get('world')).filter(({ msisdn }) => own.includes(msisdn));
      return context.json({ data: waiting.map(({ msisdn }) => ({ msisdn })) });
    });
    app.post('/api/v1/sim-swap/prfm-request', async (context) => {
      const { customer, simSwapDetails } = await context.req.json<{
        customer: { msisdn: string };
        simSwapDetails?: { reason: string };
      }>();
      // This path orders a card in every case; without simSwapDetails there is no reason, and
      // nothing is blocked.
      return replace(context, customer.msisdn, false, simSwapDetails?.reason);
    });
    app.post('/api/v1/sim-replacement/submit-order', async (context) => {
      const { msisdn, productId, reason } = await context.req.json<Record<string, string>>();
      return replace(context, msisdn ?? '', productId === 'ESIM', reason);
    });
    app.post('/api/v1/user/verify/msisdn', async (context) => {
      const { msisdn } = await context.req.json<{ msisdn: string }>();
      requireActive(lineOf(context.get('world'), msisdn));
      return context.json({ valid: true });
    });
    app.post('/api/v1/sim-replacement/update-claim-lost', async (context) => {
      const { claimLost } = await context.req.json<{ claimLost: boolean }>();
      const asked = context.req.query('msisdn');
      // Without a number in the query the customer's first line is taken; a customer with no lines
      // gets the 404.
      const line = asked ? ownLineOf(context, asked) : linesOf(context.get('world'), customerOf(context))[0];
      if (!line) throw new GatewayError('There is no number to block.', { code: 'MSISDN_NOT_FOUND' }, 404);
      // Works in both directions: claimLost false lifts a block, including one set by replace.
      line.isBlocked = claimLost;
      return context.json({ msisdn: line.number.msisdn, isBlocked: claimLost });
    });
  },
};
