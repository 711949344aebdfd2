import type { Action } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { type CamelCase, camelCase } from '@/common/types/names';

/**
 * Every call that a screen makes through the store is a row of a table. A row gives four action types, their
 * creators, the changes of its record, and the task that makes the call:
 *
 *     const { actions, reducer, tasks } = requestRecords('apiUser', {
 *       login: row('LOGIN', { success: 'User logged in successfully.' }, (input: LoginInput) =>
 *         API.post(AUTHENTICATE_USER, input),
 *       ),
 *     });
 *     export const { loginRequest, loginIdle } = actions;
 *
 * A screen dispatches `loginRequest(input)`, reads `state.apiUser.login` and, once it has acted on the outcome,
 * dispatches `loginIdle()`.
 */
export type RequestStatus = 'idle' | 'loading' | 'success' | 'failure';

export interface RequestRecord<Data = Dynamic, Input = Dynamic> {
  /** The last good result. A later failure leaves it, so look at `status` first. */
  data: Data;
  status: RequestStatus;
  /** The text of the last outcome; an empty record before the first. */
  message: Dynamic;
  /** What the last request was sent with, without passwords. */
  payload: Input | Record<string, never>;
  /** The code of the last failure. It stays through later successes. */
  code?: Dynamic;
  email?: string;
}

type Phase = 'REQUEST' | 'SUCCESS' | 'FAILURE' | 'IDLE';
type Change = (record: RequestRecord, payload: Dynamic) => Partial<RequestRecord> & Record<string, unknown>;

/** What differs in a few records; most rows need `success` alone. */
export interface RowOptions<Creator extends string = string> {
  /** Stem of the creators' names, where it is not the camel case of the row's stem. */
  creator?: Creator;
  /** Names of action types that do not follow the stem. */
  types?: Partial<Record<Phase, string>>;
  /** The data at the start and after `idle`; an empty list unless said otherwise. */
  initial?: unknown;
  /** Further fields beside `data`, with their start values; a success fills them from its payload. */
  extras?: Record<string, unknown>;
  /** Text that a success stores; without one the last message stays. */
  success?: string;
  /** Text that a failure stores in place of the error's own. */
  failure?: string;
  /** Fields to start with that other records don't have. */
  startsWith?: Partial<RequestRecord>;
  /** Changes of single phases, laid over the usual ones. */
  on?: Partial<Record<Phase, Change>>;
}

/** What a task knows of its own run. */
export interface TaskRun {
  action: Action;
  /** False once a newer request of the same type, or a sign-out, has overtaken this one. */
  isCurrent(): boolean;
}

/** Ends a task with a success payload of its own form, or with another action, or (`null`) with none. */
export class Outcome {
  constructor(
    readonly kind: 'payload' | 'action',
    readonly value: Dynamic,
  ) {}
  static payload = (value: unknown) => new Outcome('payload', value);
  static action = (action: Action | null) => new Outcome('action', action);
}

type Run<Input, Data> = (input: Input, run: TaskRun) => Promise<Data | Outcome>;

export interface Row<Stem extends string, Creator extends string, Input, Data> {
  stem: Stem;
  options: RowOptions<Creator>;
  run: Run<Input, Data>;
}

export function row<
  Stem extends string,
  Input = undefined,
  Data = Dynamic,
  Creator extends string = CamelCase<Stem>,
>(stem: Stem, options: RowOptions<Creator>, run: Run<Input, Data>): Row<Stem, Creator, Input, Data> {
  return { stem, options, run };
}

// biome-ignore lint/suspicious/noExplicitAny: stands for every row, whatever its input and data.
type AnyRow = Row<string, string, any, any>;
/** Rows as a table takes them; a closer type here would blur the names that each row brings. */
type Rows = Record<string, object>;

/** Records start empty, so every field of a record's data may be missing. */
type Unfilled<Data> = 0 extends 1 & Data ? Dynamic : Data extends readonly unknown[] ? Data : Partial<Data>;

type CreatorOf<R> = R extends Row<string, infer Creator, Dynamic, Dynamic> ? Creator : never;
type InputOf<R> = R extends Row<string, string, infer Input, Dynamic> ? Input : never;
type DataOf<R> = R extends Row<string, string, Dynamic, infer Data> ? Exclude<Data, Outcome> : never;

type RequestCreator<Input> = [Input] extends [undefined]
  ? () => Action
  : undefined extends Input
    ? (input?: Input) => Action
    : (input: Input) => Action;

export type Actions<T extends Rows> = {
  [K in keyof T as `${CreatorOf<T[K]>}Request`]: RequestCreator<InputOf<T[K]>>;
} & {
  [K in keyof T as `${CreatorOf<T[K]>}${'Success' | 'Failure'}`]: (payload?: Dynamic) => Action;
} & {
  [K in keyof T as `${CreatorOf<T[K]>}Idle`]: () => Action;
};

type StemOf<R> = R extends Row<infer Stem, string, Dynamic, Dynamic> ? Stem : never;

export type Types<T extends Rows> = {
  [K in keyof T as `${StemOf<T[K]>}_${Phase}`]: string;
};

export type Records<T extends Rows> = {
  [K in keyof T]: RequestRecord<Unfilled<DataOf<T[K]>>, InputOf<T[K]>>;
};

/** The task of one request type, as the runner takes it. */
export interface RequestTask {
  type: string;
  /** Whether a sign-out drops an answer that is still on its way. */
  perCustomer: boolean;
  /** Makes the call and answers the action that ends it, or null for none. Never throws. */
  run(action: Action, isCurrent: () => boolean): Promise<Action | null>;
}

export interface SliceOptions {
  /** `clear_all`, which a sign-out sends, returns every record to its start. */
  clearedAtSignOut?: boolean;
}

/** Sent by a sign-out: the next customer must find nothing of the last one. */
export const CLEAR_ALL = 'clear_all';

const SECRETS = ['password', 'oldPassword', 'newPassword', 'resetPin'];

function withoutSecrets(payload: Dynamic) {
  if (!payload || typeof payload !== 'object' || !SECRETS.some((name) => name in payload)) return payload;
  return Object.fromEntries(Object.entries(payload).filter(([name]) => !SECRETS.includes(name)));
}

const phases: Phase[] = ['REQUEST', 'SUCCESS', 'FAILURE', 'IDLE'];

const typeOf = ({ stem, options }: AnyRow, phase: Phase) => options.types?.[phase] ?? `${stem}_${phase}`;

function creatorOf(type: string) {
  return (...args: unknown[]): Action =>
    args.length && args[0] !== undefined ? { type, payload: args[0] } : { type };
}

/** The fields that a phase changes in every record, before a row's own `on` has its say. */
function usualChange({ options }: AnyRow, phase: Phase, payload: Dynamic): Partial<RequestRecord> {
  const { initial = NO_DATA, extras = {}, success, failure } = options;
  const extraNames = Object.keys(extras);
  switch (phase) {
    case 'REQUEST':
      return { status: 'loading', payload: withoutSecrets(payload) };
    case 'SUCCESS':
      return {
        data: payload?.data,
        ...Object.fromEntries(extraNames.map((name) => [name, payload?.[name] ?? extras[name]])),
        status: 'success',
        ...(success === undefined ? {} : { message: success }),
      };
    case 'FAILURE':
      return { status: 'failure', message: failure ?? payload?.message, code: payload?.code };
    case 'IDLE':
      return { status: 'idle', data: initial as Dynamic, ...extras };
  }
}

const NO_DATA: unknown[] = [];

/** Makes actions, reducer and tasks of a table of rows. */
export function requestRecords<T extends Rows>(table: T, { clearedAtSignOut = false }: SliceOptions = {}) {
  const rows = table as Record<string, AnyRow>;
  const start = Object.fromEntries(
    Object.entries(rows).map(([key, { options }]) => [
      key,
      {
        data: options.initial ?? NO_DATA,
        ...options.extras,
        status: 'idle',
        message: {},
        payload: {},
        ...options.startsWith,
      },
    ]),
  ) as Records<T>;

  const types: Record<string, string> = {};
  const actions: Record<string, (payload?: unknown) => Action> = {};
  const handled = new Map<string, { key: string; phase: Phase }>();
  for (const [key, own] of Object.entries(rows)) {
    const creator = own.options.creator ?? camelCase(own.stem);
    for (const phase of phases) {
      const type = typeOf(own, phase);
      types[`${own.stem}_${phase}`] = type;
      actions[`${creator}${phase[0]}${phase.slice(1).toLowerCase()}`] = creatorOf(type);
      handled.set(type, { key, phase });
    }
  }

  function reducer(state: Records<T> = start, action: Action): Records<T> {
    if (clearedAtSignOut && action.type === CLEAR_ALL) return start;
    const hit = handled.get(action.type);
    if (!hit) return state;
    const record = state[hit.key] as RequestRecord;
    const own = rows[hit.key] as AnyRow;
    const change: Record<string, unknown> = {
      ...usualChange(own, hit.phase, action.payload),
      ...own.options.on?.[hit.phase]?.(record, action.payload),
    };
    const current = record as unknown as Record<string, unknown>;
    const same = Object.keys(change).every((name) => change[name] === current[name]);
    return same ? state : { ...state, [hit.key]: { ...record, ...change } };
  }

  const tasks: RequestTask[] = Object.values(rows).map((own) => ({
    type: typeOf(own, 'REQUEST'),
    perCustomer: clearedAtSignOut,
    async run(action, isCurrent) {
      try {
        const result = await own.run(action.payload, { action, isCurrent });
        if (!(result instanceof Outcome)) return { type: typeOf(own, 'SUCCESS'), payload: { data: result } };
        return result.kind === 'action'
          ? result.value
          : { type: typeOf(own, 'SUCCESS'), payload: result.value };
      } catch (error) {
        const { message, code, email } = (error ?? {}) as Dynamic;
        return { type: typeOf(own, 'FAILURE'), payload: { message, code, ...(email ? { email } : {}) } };
      }
    },
  }));

  return {
    actions: actions as unknown as Actions<T>,
    types: types as unknown as Types<T>,
    start,
    reducer,
    tasks,
  };
}
