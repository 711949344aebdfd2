/** The sandbox serves the page as well, so it is wherever the page came from. */
export const sandboxOrigin = (_built: string): string => window.location.origin;
