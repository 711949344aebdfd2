/** `GET_TOPUP_DATA` → `getTopupData`, as a type. */
export type CamelCase<Stem extends string> = Stem extends `${infer First}_${infer Rest}`
  ? `${Lowercase<First>}${PascalCase<Rest>}`
  : Lowercase<Stem>;

type PascalCase<Stem extends string> = Stem extends `${infer First}_${infer Rest}`
  ? `${Capitalize<Lowercase<First>>}${PascalCase<Rest>}`
  : Capitalize<Lowercase<Stem>>;

/** `GET_TOPUP_DATA` → `getTopupData`. */
export const camelCase = <Stem extends string>(stem: Stem) =>
  stem.toLowerCase().replace(/_(.)/g, (_, letter: string) => letter.toUpperCase()) as CamelCase<Stem>;
