import { isInternetAvailable, wait } from './retries';

const PAUSE = 1000;
const MOST_TRIES = 3;

/**
 * Loads a part of the app's code: `loadCode(() => import('./Page'))`. A phone has it at hand. A browser fetches it, and
 * waits for that while it is offline; a server that doesn't answer gets a few tries.
 */
export async function loadCode<Module>(load: () => Promise<Module>, tries = MOST_TRIES): Promise<Module> {
  try {
    return await load();
  } catch (error) {
    const isOnline = await isInternetAvailable();
    if (isOnline && tries <= 1) throw error;
    await wait(PAUSE);
    return loadCode(load, isOnline ? tries - 1 : tries);
  }
}
