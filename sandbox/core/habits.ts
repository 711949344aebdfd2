/** What somebody used a phone for. */
export interface Use {
  date: Date;
  type: 'DATA' | 'VOICE' | 'SMS';
  /** How much of a usual day's data. */
  data?: number;
  /** The other party's number. */
  target?: string;
  seconds?: number;
  flow?: 'IN' | 'OUT';
}

const DAY = 86_400_000;
/** How often the network tells how much data was used. */
const REPORT = 15 * 60_000;

/** Numbers from 0 to 1 as if by chance, and yet the same for the same seed. */
function chance(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** The chances of a day of the calendar, or of the one after it. */
function chancesOn(msisdn: string, day: Date, later = 0) {
  const date = Date.UTC(day.getFullYear(), day.getMonth(), day.getDate() + later) / DAY;
  return chance(Number(msisdn.slice(-6)) * 100_003 + date);
}

/** Somebody whom the owner of a number knows: 0 is the best friend. Their numbers differ in the last digits alone. */
function friendOf(msisdn: string, rank: number) {
  const last = (Number(msisdn.slice(-3)) + 137 + rank * 211) % 1000;
  return msisdn.slice(0, -3) + String(last).padStart(3, '0');
}

/**
 * What a number was used for on a day, from its activation until now. It follows from the number and the calendar, so
 * the same day looks the same whenever the sandbox starts.
 */
export function usesOn(msisdn: string, day: Date, activatedOn: Date): Use[] {
  const at = (hours: number) =>
    new Date(day.getFullYear(), day.getMonth(), day.getDate(), 0, 0, Math.floor(hours * 3600));
  const next = chancesOn(msisdn, day);
  // Each day borrows from the one after it, so that no number of days in a row strays far from the usual.
  const pace = 1 + 0.85 * (chancesOn(msisdn, day, 1)() - next());

  const start = Math.max(at(0).getTime(), activatedOn.getTime());
  const sinceStart = Date.now() - start;
  const length = Math.min(at(24).getTime() - start, sinceStart - (sinceStart % REPORT) + REPORT);
  const lastUse = Math.min(length * (0.8 + next() / 5), length - REPORT);

  const upTo = (most: number, use: () => Use) =>
    Array.from({ length: Math.floor(next() ** 2 * (most + 1)) }, use);
  const someone = () => friendOf(msisdn, Math.floor(next() ** 2 * 9));
  const uses: Use[] = [
    { date: new Date(start + lastUse), type: 'DATA', data: (pace * length) / DAY },
    ...upTo(3, () => ({
      date: at(8 + next() * 14),
      type: 'VOICE',
      target: someone(),
      seconds: Math.round(15 + next() ** 3 * 720),
      flow: next() < 0.5 ? 'IN' : 'OUT',
    })),
    ...upTo(4, () => ({ date: at(7 + next() * 16), type: 'SMS', target: someone() })),
  ];
  return uses.filter(({ date }) => date >= activatedOn && date <= new Date());
}
