/* Foreign data say null, which no default catches. These two are applied where such data come in. */

function sift(value: unknown, keepsFields: boolean): unknown {
  if (Array.isArray(value)) {
    return value.filter((entry) => entry !== null).map((entry) => sift(entry, keepsFields));
  }
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, field]) => keepsFields || field !== null)
      .map(([name, field]) => [name, sift(field, keepsFields)]),
  );
}

/** A copy whose lists have no null entries. Fields stay null: the back end means something by some of them. */
export const withoutNullEntries = <Json>(json: Json) => sift(json, true) as Json;

/** A copy without any null: to the content, a field that is null is one that nobody filled in. */
export const withoutNulls = <Json>(json: Json) => sift(json, false) as Json;
