/*
 * Answers the plain paths about an account: messages, usage, the plan of a contract, whether a
 * number may buy, and the address search. Handlers take the `world` from the request context and
 * look up the customer with `customerOf` or a single line by its `msisdn`; the address search
 * needs neither and works from the `country` header. Mostly an unknown number leads to an empty or
 * null answer of the usual shape, while an address search without a result ends in a 404.
 */
import { searchPlaces } from '@sandbox/core/addresses';
import { type Country, languageOf } from '@sandbox/core/customers';
import { customerOf, type Feature, GatewayError } from '@sandbox/core/feature';
import { inboxOf } from '@sandbox/core/inbox';
import { lineOf, linesOf } from '@sandbox/core/lines';
import { monthlyUsage } from '@sandbox/core/usage';

/** The plain paths about the account and its numbers. */
export const accountPaths: Feature = {
  rest(app) {
    app.get('/api/v1/notifications', (context) => {
      // Without the parameter the date falls back to 0, the start of 1970, so older messages
      // aren't held back. The comparison below is strict: a message created at exactly this
      // instant isn't sent again. Text that isn't a date matches nothing and gives an empty list.
      const after = new Date(context.req.query('lastCreatedDate') || 0);
      const { origin } = new URL(context.req.url);
      const messages = inboxOf(context.get('world'), customerOf(context), origin);
      return context.json(messages.filter(({ createdDate }) => new Date(createdDate) > after));
    });

    app.get('/api/v1/user/activity-history', (context) => {
      customerOf(context);
      const line = lineOf(context.get('world'), context.req.query('msisdn'));
      return context.json(line ? monthlyUsage(line) : { data: [], voice: [], sms: [] });
    });

    /** The plan of a contract; a prepaid number has none. */
    app.get('/api/v1/user/current-plan', (context) => {
      const line = lineOf(context.get('world'), context.req.query('msisdn'));
      // The first plan of the line counts, and its name is given in the language of the offer's
      // country, not in that of the request.
      const offer = line?.contract && line.plans[0]?.offer;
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
      // Any non-empty `all` asks for the whole list, even `all=0`, as the query value is text.
      // Otherwise the first number answers for the customer, and a customer without numbers is
      // allowed.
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
      // Missing parts become empty text, so that the house number stays in second place.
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
