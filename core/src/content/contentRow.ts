import { Config } from '@/common/config/config';
import { NO_REASON } from '@/common/errors/failureKind';
import { withoutNulls } from '@/common/format/nulls';
import type { Dynamic } from '@/common/types/dynamic';
import type { CamelCase } from '@/common/types/names';
import { RESTAPI } from '@/gateway/rest/RESTAPI';
import { Ending, type Row, type RowOptions, row, type TaskRun } from '@/state/requests/requestRecords';
import type { AddressRule } from './addressRules';
import { noteOrigin } from './pageOrigin';
import {
  type AEMPageJSON,
  getAemUserTypeTextGroups,
  processAEMJSONArray as listOf,
  processAEMJSON as mapOf,
} from './pageReaders';

/** The form in which a record keeps its page, and the start values of the fields beside `data`. */
export interface Shape<Fields extends { data: unknown }> {
  read(page: AEMPageJSON): Fields;
  mayBeEmpty?: boolean;
  extras?: Record<string, unknown>;
}

const shape = <Fields extends { data: unknown }>(
  read: Shape<Fields>['read'],
  extras?: Record<string, unknown>,
): Shape<Fields> => ({ read, extras });

export const asMap = shape((page) => ({ data: mapOf(page) }));
export const asMapWithList = shape((page) => ({ data: mapOf(page), dataArray: listOf(page) }), {
  dataArray: [],
});
export const asMapWithTextGroups = shape(
  (page) => ({ data: mapOf(page), textGroups: getAemUserTypeTextGroups(page) }),
  { textGroups: [] },
);
export const asList = shape((page) => ({ data: listOf(page) }));
export const asListWithMap = shape((page) => ({ data: listOf(page), dataJson: mapOf(page) }), {
  dataJson: {},
});
export const asWrappedList = shape((page) => ({ data: { array: listOf(page) } }));
export const asMapAndList = shape((page) => ({ data: { object: mapOf(page), array: listOf(page) } }));
export const asListAndMap = shape((page) => ({ data: { array: listOf(page), data: mapOf(page) } }));
export const asMapAndListWithList = shape(
  (page) => {
    const array = listOf(page);
    return { data: { object: mapOf(page), array }, dataArray: array };
  },
  { dataArray: [] },
);
/** As the content host gave it. */
export const asItCame = <Data = Dynamic>() => shape((data: Data) => ({ data }));
/** The same for its data services. A record without fields says that there is nothing, and is no failure. */
export const asData = <Data = Dynamic>() => ({ ...asItCame<Data>(), mayBeEmpty: true });

/** Many records start as an empty record and hold a list later: look before you loop. */
type NoListYet = Record<string, undefined>;
type Started<Fields extends { data: unknown }, Initial> = Fields['data'] extends readonly unknown[]
  ? Initial extends readonly unknown[]
    ? Fields
    : Omit<Fields, 'data'> & { data: Fields['data'] | NoListYet }
  : Fields;

/** For pages that take more than one plain call. */
type Loader<Input> = (path: string, input: Input, run: TaskRun) => Promise<AEMPageJSON>;

/** Whether an answer is a record, and not a proxy's page of HTML. */
const isRecord = (json: Dynamic): boolean => Boolean(json) && typeof json === 'object';

/** A record that says no more than its type would pass for a page without blocks, and never be asked for again. */
const isHollow = (json: Dynamic): boolean =>
  !Array.isArray(json) && Object.entries(json).every(([key, field]) => key === ':type' || field === null);

/** A record that holds a page of the content. No field of it is null, so defaults do for what is missing. */
export function page<
  Stem extends string,
  Fields extends { data: unknown },
  Input = undefined,
  Initial = Record<string, never>,
  Creator extends string = CamelCase<Stem>,
>(
  stem: Stem,
  options: RowOptions<Creator, never> & { initial?: Initial },
  path: AddressRule<Input>,
  { read, extras, mayBeEmpty }: Shape<Fields>,
  load: Loader<Input> = (from) => RESTAPI.get(from),
): Row<Stem, Creator, never, Input, Ending<Started<Fields, Initial>>> {
  return row<Stem, Input, Ending<Started<Fields, Initial>>, Creator>(
    stem,
    { initial: {}, failure: 'Failed to fetch content.', extras, isKept: true, path, ...options },
    async (input, run) => {
      const from = path(input);
      if (!from) throw new Error('No page was named.');
      const host = Config.aemUrl;
      const json = await load(from, input, run);
      if (!isRecord(json) || (!mayBeEmpty && isHollow(json))) throw new Error(NO_REASON);
      return Ending.success(noteOrigin(read(withoutNulls(json)), { host, path: from })) as never;
    },
  );
}
