export const faultKinds = ['slow', 'silent', 'lost', 'broken', 'error', 'null', 'changed'] as const;

/** A trouble that a world is told to have, to see how the app bears it. */
export interface Fault {
  /** Part of a path, or the name of a GraphQL root field. */
  match: string;
  /**
   * `silent` never answers, `lost` breaks the connection, `broken` sends a page of HTML, `null` a well-formed answer
   * whose fields are null, `changed` one whose fields say something else.
   */
  kind: (typeof faultKinds)[number];
  /** With `lost`: the request is carried out all the same, and only its answer is lost. */
  isDone?: boolean;
  /** With `null`: these fields alone, at whatever depth. The name of a GraphQL root field is one, too. */
  fields?: string[];
  /** With `changed`: what these fields say instead, at whatever depth. */
  values?: Record<string, unknown>;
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

/** Marks an answer that is never sent: whoever stands between the app and the sandbox breaks the connection. */
export const LOST = 'x-sandbox-lost';

/** What the back end says when someone asks too often. */
const tooMany = { message: 'Too Many Requests', code: 'too_many_requests' };

const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** The answer with other values in the named fields, wherever they stand; with none named, all are null. */
function withValues(answer: unknown, values: Fault['values']): unknown {
  if (Array.isArray(answer)) return answer.map((one) => withValues(one, values));
  if (answer === null || typeof answer !== 'object') return values ? answer : null;
  return mapFields(answer, (one, name) => {
    if (!values) return null;
    return name in values ? values[name] : withValues(one, values);
  });
}

const mapFields = (record: object, change: (value: unknown, name: string) => unknown) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value, name)]));

async function spoil(real: Response, { fields, values }: Fault, isGraphql: boolean): Promise<Response> {
  const { ok, status, headers } = real;
  if (!ok || !/json|javascript/.test(headers.get('content-type') ?? '')) return real;
  // The configuration is JSON in a script.
  const [, begin = '', json = '', end = ''] = /^(var \w+ =)?(.*?)(;\n)?$/s.exec(await real.text()) ?? [];
  const body = JSON.parse(json);
  const said = fields ? Object.fromEntries(fields.map((name) => [name, null])) : values;
  // A GraphQL answer keeps its envelope.
  const spoilt =
    isGraphql && !said
      ? { ...body, data: body.data && mapFields(body.data, (answer) => withValues(answer, undefined)) }
      : withValues(body, said);
  return new Response(begin + JSON.stringify(spoilt) + end, { status, headers });
}

/** What a fault makes of the real answer. */
export async function answerOf(
  fault: Fault,
  answerReally: () => Promise<Response>,
  isGraphql: boolean,
): Promise<Response> {
  const { kind, status = 500, ms = 3000 } = fault;
  switch (kind) {
    case 'slow':
      await wait(ms);
      return answerReally();
    case 'silent':
      return new Promise(() => undefined);
    case 'lost':
      if (fault.isDone) await answerReally();
      return new Response(null, { headers: { [LOST]: 'true' } });
    case 'broken':
      return new Response('<html>', { headers: { 'content-type': 'text/html' } });
    case 'null':
    case 'changed':
      return spoil(await answerReally(), fault, isGraphql);
    case 'error': {
      const { message, code } = status === 429 ? { ...tooMany, ...fault } : fault;
      const errors = [{ message, extensions: { code } }];
      return Response.json(message === undefined ? null : { message, error: message, code, errors }, {
        status,
      });
    }
  }
}
