import Constants from 'expo-constants';
import type { BuildValues } from './buildValueList';
import { sandboxOrigin } from './sandboxOrigin';

/** The values this package was built with, as texts; read once. */
export const buildValues: Partial<BuildValues> = readBuildValues();

function readBuildValues(): Partial<BuildValues> {
  const built: Partial<BuildValues> = Constants.expoConfig?.extra?.buildValues ?? {};
  const origin = sandboxOrigin(built.sandboxUrl ?? '');
  return Object.fromEntries(
    Object.entries(built).map(([name, value]) => [name, value.replace('{sandbox}', origin)]),
  );
}
