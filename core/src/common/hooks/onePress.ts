import { useRef, useState } from 'react';

/*
 * A second press can come before the first is drawn, so no state of a component keeps it away. What a press begins
 * runs under a name, and while it does, another press begins nothing.
 */

const underWay = new Set<unknown>();

/** Answers what comes of the work; nothing for a press that began none. */
export async function onePress<Result>(
  name: unknown,
  work: () => Result,
): Promise<Awaited<Result> | undefined> {
  if (underWay.has(name)) return undefined;
  underWay.add(name);
  try {
    return await work();
  } finally {
    underWay.delete(name);
  }
}

/** The same for a screen, which shows meanwhile that it is busy: `const [isBusy, run] = useOnePress()`. */
export function useOnePress() {
  const own = useRef({});
  const [isRunning, setRunning] = useState(false);
  const run = <Result>(work: () => Result) =>
    onePress(own.current, async () => {
      setRunning(true);
      try {
        return await work();
      } finally {
        setRunning(false);
      }
    });
  return [isRunning, run] as const;
}

/** Every press counts again, as after a start of the app. */
export const forgetPresses = () => underWay.clear();
