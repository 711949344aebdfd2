/** Texts that a broken push service gave in place of a token. */
export const blacklistedDeviceTokenList: readonly string[] = [
  ...['false', 'true', 'False', 'True', 'FALSE', 'TRUE', 'null', 'Null', 'NULL'],
  ...['undefined', 'Undefined', 'UNDEFINED', 'nil', 'Nil', 'NIL', 'none', 'None', 'NONE'],
  ...['', ' ', '  ', 'empty', 'Empty', 'EMPTY', '0', '1', '-1', 'NaN', 'Infinity'],
  ...['error', 'Error', 'ERROR', 'failed', 'failure', 'test', 'Test', 'TEST', 'demo', 'Demo', 'DEMO'],
  ...['sample', 'example', 'placeholder', 'temp', 'tmp', 'n/a', 'N/A', 'na', 'NA', 'n.a.', 'N.A.'],
  ...['[object Object]', '[object Null]', '[object Undefined]'],
];
