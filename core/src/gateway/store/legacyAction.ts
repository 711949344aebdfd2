import type { Action } from '@/common/store/stateAccess';
import type { OldReducerState } from './oldState';

type Reduce<Payload> = (state: OldReducerState, payload: Payload) => OldReducerState;

interface LegacyAction<Args extends unknown[]> {
  (...args: Args): Action;
  type: string;
  // biome-ignore lint/suspicious/noExplicitAny: the reducer hands each row the payload that its creator made.
  reduce: Reduce<any>;
}

/**
 * An action of the legacy record: its creator, and what it changes. The creator's argument is the payload; a row
 * with several arguments says with `prepare` how they become one.
 */
export function legacyAction<Payload>(
  type: string,
  reduce: Reduce<Payload>,
): LegacyAction<undefined extends Payload ? [payload?: Payload] : [payload: Payload]>;
export function legacyAction<Args extends unknown[], Payload>(
  type: string,
  prepare: (...args: Args) => Payload,
  reduce: Reduce<Payload>,
): LegacyAction<Args>;
export function legacyAction(type: string, ...steps: ((...args: never[]) => unknown)[]): unknown {
  const reduce = steps.at(-1);
  const prepare = steps.length > 1 ? steps[0] : (payload: unknown) => payload;
  const create = (...args: never[]): Action => ({ type, payload: prepare?.(...args) });
  return Object.assign(create, { type, reduce });
}

/** The change of most rows: the payload becomes the value of one field. */
export const set =
  <Field extends keyof OldReducerState>(field: Field) =>
  (state: OldReducerState, value: OldReducerState[Field]): OldReducerState => ({ ...state, [field]: value });
