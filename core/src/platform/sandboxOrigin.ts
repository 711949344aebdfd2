/** Where the sandbox answers. A phone is told at build time. */
export const sandboxOrigin = (built: string): string => built;
