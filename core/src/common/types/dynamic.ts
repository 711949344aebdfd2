/**
 * A value as the back end or a content page gives it: a text, number, list or record that nobody promised a
 * form for. Read it with optional chaining, and give it a type where it is used twice.
 */
// biome-ignore lint/suspicious/noExplicitAny: the one place that says "unknown form, may be read".
export type Dynamic = any;
