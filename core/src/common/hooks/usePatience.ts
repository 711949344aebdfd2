import { useEffect, useState } from 'react';

/** Whether to go on waiting: for a moment, so that nothing jumps or flashes, and no longer. */
export function usePatience(isAwaited: boolean, milliseconds = 3000): boolean {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => setOver(true), milliseconds);
    return () => {
      clearTimeout(timer);
      setOver(false);
    };
  }, [isAwaited, milliseconds]);
  return isAwaited && !isOver;
}
