/** A name that stays in its folder: its last piece, without leading dots, slashes and control characters. */
export const safeFileName = (name: string): string =>
  (name.split(/[/\\]/).pop() ?? '')
    // biome-ignore lint/suspicious/noControlCharactersInRegex: those are what it removes.
    .replace(/[\u0000-\u001f\u007f]/g, '')
    .replace(/^\.+/, '')
    .trim() || 'file';
