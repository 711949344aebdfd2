import { searchPlaces } from '@sandbox/core/addresses';
import { type Country, languageOf } from '@sandbox/core/customers';
import { customerOf, type Feature, GatewayError } from '@sandbox/core/feature';
import { inboxOf } from '@sandbox/core/inbox';
import { findNumber, lineOf, linesOf } from '@sandbox/core/lines';
import { monthlyUsage } from '@sandbox/core/usage';
import type { World } from '@sandbox/core/world';

/** How much of a number's history of use is kept: "OFF", "FULL" or "SHORTEN". */
const historySettings = (world: World) => world.part('history settings', () => new Map<string, string>());

/** The plain paths about the account and its numbers. */
export const accountPaths: Feature = {
  rest(app) {
    app.get('/api/v1/notifications', (context) => {
      const after = new Date(context.req.query('lastCreatedDate') || 0);
      const messages = inboxOf(context.get('world'), customerOf(context));
      return context.json(messages.filter(({ createdDate }) => new Date(createdDate) > after));
    });

    app.get('/api/v1/user/activity-history', (context) => {
      customerOf(context);
      const line = lineOf(context.get('world'), context.req.query('msisdn'));
      return context.json(line ? monthlyUsage(line) : { data: [], voice: [], sms: [] });
    });
    app.get('/api/v1/user/usage-history/settings', (context) => {
      const settings = historySettings(context.get('world'));
      const all = customerOf(context).numbers.map(({ msisdn }) => ({
        msisdn,
        setting: settings.get(msisdn) ?? 'FULL',
      }));
      return context.json(context.req.query('all') ? all : { setting: all[0]?.setting ?? 'FULL' });
    });
    app.post('/api/v1/user/usage-history/settings', async (context) => {
      const { setting, msisdn } = await context.req.json<{ setting: string; msisdn?: string }>();
      const world = context.get('world');
      const chosen = findNumber(world, msisdn)?.number.msisdn;
      for (const number of customerOf(context).numbers)
        if (!chosen || number.msisdn === chosen) historySettings(world).set(number.msisdn, setting);
      return context.json({ setting, msisdn });
    });

    app.get('/api/v1/user/current-plan', (context) => {
      const line = lineOf(context.get('world'), context.req.query('msisdn'));
      const offer = line?.plans[0]?.offer;
      return context.json({
        userPlan: offer
          ? { offerId: offer.id, name: offer.name[languageOf[offer.country]], cost: offer.cost }
          : null,
      });
    });
    /** Whether a number may still buy: one reported as lost may not. */
    app.get('/api/v1/user/verify/purchase-subscription', (context) => {
      const statuses = linesOf(context.get('world'), customerOf(context)).map(({ number, isBlocked }) => ({
        msisdn: number.msisdn,
        allowed: !isBlocked,
        reason: isBlocked ? 'BLOCKED_FOR_PURCHASE' : 'ACTIVE',
      }));
      return context.json(
        context.req.query('all') ? statuses : (statuses[0] ?? { allowed: true, reason: 'ACTIVE' }),
      );
    });
    app.post('/api/v1/user/purchase-eligibility', async (context) => {
      const { msisdn } = await context.req.json<{ msisdn: string }>();
      const isBlocked = Boolean(lineOf(context.get('world'), msisdn)?.isBlocked);
      return context.json({ eligible: !isBlocked, reason: isBlocked ? 'BLOCKED_FOR_PURCHASE' : null });
    });

    app.post('/api/v1/address/search', async (context) => {
      const { postalCode, houseNumber } = await context.req.json<Record<string, string>>();
      const country = (context.req.header('country') ?? 'NL') as Country;
      const found = searchPlaces(country, [postalCode ?? '', houseNumber ?? '']);
      if (!found.length) throw new GatewayError('No address was found.', { code: 'no_address_found' }, 404);
      return context.json({
        addressList: found.map(({ id, street, houseNumber: house, postcode, city }) => ({
          id,
          partialAddress: `${street} ${house}, ${postcode} ${city}`,
          street,
          houseNumber: house,
          postCode: postcode,
          city,
          country,
        })),
      });
    });
  },
};
