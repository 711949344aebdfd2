/*
 * Lets a signed-in customer set marketing consents, the e-mail address and how much usage history
 * is kept, the first two over GraphQL and the last over REST. An address change runs through
 * checkLastChange, then the proof of the old address, then the lookup of the new one, and is
 * written once all three pass. The time and session of the last change are kept per customer in
 * the world, where the next attempt and the eligibility query read them. Refusals are thrown as
 * GatewayError with a code, so resolvers return just the good case.
 */
import { hasProved, tell } from '@sandbox/core/codes';
import { type Call, customerOf, type Feature, GatewayError, SESSION, signedIn } from '@sandbox/core/feature';
import { type Line, linesOf, ownLine } from '@sandbox/core/lines';
import { changeConsent } from '@sandbox/core/marketingConsents';
import { selectedLine } from '@sandbox/core/selectedNumber';
import type { World } from '@sandbox/core/world';
import { parse } from 'hono/utils/cookie';
import type { MarketingPrefrencesInput, ProfileChange } from '@/gateway/graphql/documents/profile';

/**
 * In milliseconds, to be compared with differences of Date.now().
 */
const DAY = 86_400_000;
const SETTINGS_PATH = '/api/v1/user/usage-history/settings';

/** By customer id: when the last new address was asked for, and in which session. */
const emailChanges = (world: World) =>
  world.part('e-mail changes', () => new Map<string, { at: number; session?: string }>());

/**
 * Without a cookie header there is no session entry and the result is undefined, which
 * checkLastChange compares like any other value.
 */
const sessionOf = (call: Call) => parse(call.header('cookie') ?? '')[SESSION];

/** A change waits in the queue until the customer signs in again, and the next one has to wait for a day. */
function checkLastChange(call: Call) {
  const last = emailChanges(call.world).get(signedIn(call).crmId);
  // The wait is over once more than a full day has passed: after 23 hours the change is refused,
  // after 25 it goes on. A customer without an entry passes at once.
  if (!last || Date.now() - last.at > DAY) return;
  // Within the day the session decides which refusal is given: the one that made the change hears
  // that it is queued, a later sign-in that it is too soon. Two calls without a session cookie
  // count as the same session.
  if (last.session === sessionOf(call))
    throw new GatewayError('A change is on its way.', { code: 'email_request_already_in_queue' });
  throw new GatewayError('The address was changed lately.', { code: 'email_change_request_too_soon' });
}

/** Only who has entered a code from the old address may take a new one. */
function changeEmail(call: Call, newEmail: string) {
  const customer = signedIn(call);
  // Comes before the other checks, so a customer who still has to wait hears of that first,
  // whatever the new address is.
  checkLastChange(call);
  if (!hasProved(call.world, customer.email))
    throw new GatewayError('old_email_not_verified', { code: 'old_email_not_verified' });
  if (call.world.customerByEmail(newEmail))
    throw new GatewayError('This e-mail address is taken.', { code: 'email_already_exists' });
  // Has to run before the assignment below, as customer.email still holds the old address here.
  tell(`${customer.email} is ${newEmail} from now on.`);
  customer.email = newEmail.trim().toLowerCase();
  // Keyed by crmId because the address has just changed. Refused attempts throw earlier, so they
  // don't start a new wait.
  emailChanges(call.world).set(customer.crmId, { at: Date.now(), session: sessionOf(call) });
}

/** What a customer sets in the profile: consents to marketing, the e-mail address, and how much usage is kept. */
export const profileSettings: Feature = {
  schema: /* GraphQL */ `
    extend type Query {
      isUserEmailChangeEligible: Boolean!
    }
    extend type Mutation {
      updateMarketingPrefrences(
        country: String!
        channel: String!
        marketingPrefrences: MarketingPrefrencesInput!
        msisdn: String
      ): ProfileChange!
      createEmailChangeRequest(emailChangeRequestInput: CreateEmailChangeRequestInput!): String!
      changeEmail(country: String!, channel: String!, newEmail: String!): EmailChange!
    }
    type EmailChange {
      status: String!
      message: String!
    }
    type MarketingConsent {
      phone: Boolean
      sms: Boolean
      email: Boolean
      contactViaAfflicateMail: Boolean
      contactViaAfflicateSms: Boolean
      marketingProfileUsage: Boolean
      regulatoryOption: Boolean
    }
    type NumberConsent {
      msisdn: String!
      consent: MarketingConsent!
    }
    input MarketingPrefrencesInput {
      contactViaAfflicateMail: Boolean
      contactViaAfflicateSms: Boolean
      marketingProfileUsage: Boolean
      contactViaSms: Boolean
      contactViaPhone: Boolean
      contactViaEmail: Boolean
    }
    input CreateEmailChangeRequestInput {
      newEmail: String!
    }
  `,
  resolvers: {
    updateMarketingPrefrences(
      { marketingPrefrences, msisdn }: { marketingPrefrences: MarketingPrefrencesInput; msisdn?: string },
      call,
    ): ProfileChange {
      // The three contact fields get the short names that changeConsent is given; the remaining
      // ones pass through under their own.
      const {
        contactViaEmail: email,
        contactViaSms: sms,
        contactViaPhone: phone,
        ...others
      } = marketingPrefrences;
      // Takes the number as the line stores it, not as the caller wrote it. Without msisdn it
      // stays undefined and no single line is named.
      const number = msisdn ? ownLine(call, msisdn).number.msisdn : undefined;
      changeConsent(call.world, signedIn(call), { email, sms, phone, ...others }, number);
      return { status: 'Updated', exceptionCode: null, exceptionDetails: null };
    },
    // Answers true or throws the reason for the refusal; false is not returned.
    isUserEmailChangeEligible(_, call) {
      checkLastChange(call);
      return true;
    },
    createEmailChangeRequest(
      { emailChangeRequestInput: { newEmail } }: { emailChangeRequestInput: { newEmail: string } },
      call,
    ) {
      // Calls the function at the top of the module, not the resolver of the same name. The
      // address changes within this call, just as it does through the changeEmail mutation.
      changeEmail(call, newEmail);
      return 'Email change request created successfully';
    },
    changeEmail({ newEmail }: { newEmail: string }, call) {
      changeEmail(call, newEmail);
      return { status: 'SUCCESS', message: 'Email changed successfully' };
    },
  },
  rest(app) {
    app.get(SETTINGS_PATH, (context) => {
      // The query value all is tested as text, so "?all=0" also lists each line. Without it the
      // answer is the selected line's setting, or FULL if no line is selected.
      const [world, customer] = [context.get('world'), customerOf(context)];
      return context.json(
        context.req.query('all')
          ? linesOf(world, customer).map(({ number: { msisdn }, usageHistory }) => ({
              msisdn,
              setting: usageHistory,
            }))
          : { setting: selectedLine(world, customer)?.usageHistory ?? 'FULL' },
      );
    });
    /** Without a number it counts for all of the account. Either way a code has to come first. */
    app.post(SETTINGS_PATH, async (context) => {
      const { setting, msisdn } = await context.req.json<{
        setting: Line['usageHistory'];
        msisdn?: string;
      }>();
      const [world, customer] = [context.get('world'), customerOf(context)];
      const lines = msisdn ? [ownLine({ world, customer }, msisdn)] : linesOf(world, customer);
      // The type given to json() isn't checked at run time, so the value has to be compared here
      // before it is stored.
      if (!['OFF', 'FULL', 'SHORTEN'].includes(setting))
        throw new GatewayError('There is no such setting.', { code: 'invalid_setting' }, 400);
      // One confirmed number among the lines is enough. An account without lines fails here too,
      // since some() is false for an empty list.
      if (!lines.some(({ number }) => hasProved(world, number.msisdn)))
        throw new GatewayError('Confirm the code first.', { code: 'otp_not_verified' }, 403);
      // Runs after both checks, so a refused request leaves the lines as they were.
      for (const line of lines) line.usageHistory = setting;
      return context.json({ setting, msisdn });
    });
  },
};
