/** Texts of a content block, by their names. Editors may leave any of them out. */
export type Texts<Name extends string> = Partial<Record<Name, string>>;
