/** A trouble that a world is told to have, to see how the app bears it. */
export interface Fault {
  /** Part of a path, or the name of a GraphQL root field. */
  match: string;
  /** `silent` never answers, `broken` sends a page of HTML. */
  kind: 'slow' | 'silent' | 'broken' | 'error';
  /** HTTP status of an `error`. */
  status?: number;
  /** How long a `slow` answer takes. */
  ms?: number;
  message?: string;
  code?: string;
  /** How often it strikes; without it, until the faults are cleared. */
  times?: number;
}

export function takeFault(faults: Fault[], names: string[]): Fault | undefined {
  const index = faults.findIndex(({ match }) => names.some((name) => name.includes(match)));
  const fault = faults[index];
  if (fault?.times !== undefined) {
    fault.times -= 1;
    if (fault.times <= 0) faults.splice(index, 1);
  }
  return fault;
}

/** What the back end says when someone asks too often. */
const tooMany = { message: 'Too Many Requests', code: 'too_many_requests' };

const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** The answer that a fault gives in place of the real one, or none when it only delays it. */
export async function answerOf(fault: Fault): Promise<Response | undefined> {
  const { kind, status = 500, ms = 3000 } = fault;
  const { message, code } = status === 429 ? { ...tooMany, ...fault } : fault;
  if (kind === 'slow') await wait(ms);
  if (kind === 'silent') await new Promise(() => undefined);
  if (kind === 'broken') return new Response('<html>', { headers: { 'content-type': 'text/html' } });
  if (kind !== 'error') return undefined;
  const body = message === undefined ? null : { message, code, errors: [{ message, extensions: { code } }] };
  return Response.json(body, { status });
}
