/*
 * Ends contracts over four routes: one tells the earliest possible last day, the others plan an
 * end, end for a reason with documents, or withdraw soon after the start. Each route goes through
 * runningContract, which finds the customer's line, refuses what can't be ended and returns a copy
 * of the contract with an end function that writes to the stored one. The flag set by end makes a
 * second request fail, so the routes check their input before they call it.
 */
import { appLanguage } from '@sandbox/core/appLanguage';
import { dayOf, daysFromNow } from '@sandbox/core/dates';
import { customerOf, type Feature, GatewayError } from '@sandbox/core/feature';
import { sendTo } from '@sandbox/core/inbox';
import { lastDayOf, ownLine } from '@sandbox/core/lines';
import { textIn } from '@sandbox/core/texts';
import type { Context } from 'hono';
import { linkValue } from '../site/sitemap';
import { cancellationPages } from './cancellationPages';

const WITHDRAWAL_DAYS = 14;
const ATTACHMENTS = { most: 3, bytes: 5 * 1024 * 1024, name: /\.(pdf|jpe?g|png)$/i };

const refusal = (code: string, message: string, status: 400 | 404 | 409 = 400) =>
  new GatewayError(message, { code }, status);

/** The contract of one of the customer's numbers, as long as nobody has asked to end it. */
function runningContract(context: Context, msisdn: unknown) {
  const caller = { world: context.get('world'), customer: customerOf(context) };
  const line = ownLine(caller, String(msisdn));
  const { contract, retention, number } = line;
  if (!contract) throw refusal('contract_not_found', 'This number has no contract.', 404);
  if (contract.isCancelled)
    throw refusal('cancellation_already_in_progress', 'This contract is being ended.', 409);
  // lastDayOf may have no day to give; then the contract's own until counts. The result is both
  // the base of firstLastDay and the default for end.
  const until = lastDayOf(line) ?? contract.until;
  // The later of until and tomorrow becomes firstLastDay: an until of 10 March, asked about on 1
  // June, gives 2 June, while an until of 30 September gives 30 September.
  return {
    ...contract,
    /** A monthly contract that has outrun its first month can end tomorrow. */
    firstLastDay: dayOf(new Date(Math.max(+until, +daysFromNow(1)))),
    // Writes to the line's own contract, not to the copy spread around this function; a change to
    // the copy would leave the line as it was. With a renewal, the renewal's end moves and
    // contract.until stays.
    end(lastDay = until) {
      contract.isCancelled = true;
      if (retention) retention.endsOn = lastDay;
      else contract.until = lastDay;
      return context.json({ msisdn: number.msisdn });
    },
  };
}

/** Confirms the end of a contract in the customer's inbox. */
function tellLastDay(context: Context, msisdn: string) {
  const caller = { world: context.get('world'), customer: customerOf(context) };
  const line = ownLine(caller, msisdn);
  const language = appLanguage(caller.world, line.country);
  // Plain 'en' would format in the American order, "May 1, 2025"; 'en-GB' gives "1 May 2025".
  const locale = language === 'en' ? 'en-GB' : language;
  // A fixed time zone keeps the day from shifting with the zone of the server.
  const day = lastDayOf(line)?.toLocaleDateString(locale, { dateStyle: 'long', timeZone: 'UTC' });
  const number = `+${line.number.msisdn}`;
  sendTo(caller.world, caller.customer, {
    title: textIn(language, ['Your contract ends', 'Ihr Vertrag endet']),
    message: textIn(language, [
      `The last day of your contract for ${number} is ${day}.`,
      `Der letzte Tag Ihres Vertrags für ${number} ist der ${day}.`,
    ]),
    action: { type: linkValue('contract'), product: null, link: null },
  });
}

/**
 * Takes a non-empty file of up to 5,242,880 bytes, that size included. The kind is told by the end
 * of the name, in either case: "Scan.JPG" passes, "scan.pdf.zip" doesn't.
 */
const isProof = (file: unknown) =>
  file instanceof File && file.size > 0 && file.size <= ATTACHMENTS.bytes && ATTACHMENTS.name.test(file.name);

/** Ending a contract: when it runs out, early for a reason, or within its first two weeks. Each is taken once. */
export const cancellations: Feature = {
  pages: cancellationPages,
  rest(app) {
    app.post('/api/v1/verify-contract-cancellation', async (context) => {
      const { msisdn } = await context.req.json<{ msisdn: string }>();
      return context.json({ possibleContractEndDate: runningContract(context, msisdn).firstLastDay, msisdn });
    });
    app.post('/api/v1/schedule-contract-cancellation', async (context) => {
      const { msisdn, preferredContractEndDate: lastDay } = await context.req.json<Record<string, string>>();
      const contract = runningContract(context, msisdn);
      // Both sides are text, so they are compared character by character; that follows the
      // calendar as long as both are written year first.
      if (lastDay && lastDay < contract.firstLastDay)
        throw refusal('end_date_too_early', 'The contract runs longer.');
      // A missing or empty day becomes undefined, which lets end fall back on its default last
      // day.
      const answer = contract.end(lastDay ? new Date(lastDay) : undefined);
      // Has to follow end, because it reads the last day from the line again. It looks the line up
      // itself, since runningContract would now refuse it as cancelled.
      tellLastDay(context, String(msisdn));
      return answer;
    });
    app.post('/api/v1/contract-end-cs-email', async (context) => {
      const { type, msisdn, reason, attachments } = await context.req.parseBody({ all: true });
      const contract = runningContract(context, msisdn);
      // Brings three shapes to one list: no attachment gives [], a single one gives [file], and
      // several, which parseBody returns as an array, stay a flat list.
      const files = [attachments ?? []].flat();
      if (type !== 'IMMEDIATE_CANCELLATION' || !reason)
        throw refusal('reason_missing', 'Please give a reason.');
      if (!files.length || files.length > ATTACHMENTS.most || !files.every(isProof))
        throw refusal('attachments_invalid', 'Please attach one to three documents.');
      return contract.end();
    });
    app.post('/api/v1/contract-withdrawal', async (context) => {
      const { msisdn } = await context.req.json<{ msisdn: string }>();
      const contract = runningContract(context, msisdn);
      // A contract that began 13 days ago passes; one that began 15 days ago is refused.
      if (contract.from < daysFromNow(-WITHDRAWAL_DAYS))
        throw refusal('not_eligible_for_withdrawal', 'Too late.');
      return contract.end(new Date());
    });
  },
};
