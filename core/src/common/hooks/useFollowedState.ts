import { useState } from 'react';

/**
 * State of a widget's own that starts as the caller's value and takes it again whenever that value changes. With
 * `ignoresAbsent`, a value that goes away changes nothing.
 */
export function useFollowedState<Value>(given: Value, { ignoresAbsent = false } = {}) {
  const [value, setValue] = useState(given);
  const [lastGiven, setLastGiven] = useState(given);
  if (!Object.is(given, lastGiven)) {
    setLastGiven(given);
    if (!ignoresAbsent || (given !== undefined && given !== null)) setValue(given);
  }
  return [value, setValue] as const;
}
