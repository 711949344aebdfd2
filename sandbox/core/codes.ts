import type { World } from './world';

/** The one-time code that the sandbox sends. Where five digits are asked for, its first five. */
export const CODE = '123456';

/** Says in the terminal what a customer would find in a message. Silent in the unit tests. */
export function tell(text: string) {
  if (!process.env.JEST_WORKER_ID) console.info(`\x1b[36m✉ ${text}\x1b[0m`);
}

const waiting = (world: World) => world.part('codes', () => new Set<string>());
const proved = (world: World) => world.part('proved recipients', () => new Set<string>());

/** Sends a code to a number or an e-mail address. */
export function sendCode(world: World, recipient: string) {
  waiting(world).add(recipient);
  tell(`Code for ${recipient}: ${CODE} (or ${CODE.slice(0, 5)} where five digits are asked for)`);
}

export const isCode = (code: string) => code === CODE || code === CODE.slice(0, 5);

/** Whether the code is the one that was sent. A right code counts once. */
export function checkCode(world: World, recipient: string, code: string): boolean {
  if (!isCode(code) || !waiting(world).delete(recipient)) return false;
  proved(world).add(recipient);
  return true;
}

/** Whether somebody entered the code that went to this number or address. */
export const hasProved = (world: World, recipient: string) => proved(world).has(recipient);
