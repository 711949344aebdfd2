import { phone } from '../_phone';

const read = () => {
  const { type, isConnected, cellularGeneration } = phone.network;
  const details = isConnected ? { isConnectionExpensive: false, cellularGeneration } : null;
  return { type, isConnected, isInternetReachable: isConnected, details };
};

type Listener = (state: ReturnType<typeof read>) => void;
const listeners = new Set<Listener>();

export const fetch = async () => read();

export function addEventListener(listener: Listener) {
  listeners.add(listener);
  Promise.resolve().then(() => listeners.has(listener) && listener(read()));
  return () => listeners.delete(listener);
}

export const useNetInfo = read;

/** The connection goes or comes back. */
export function setNetwork(change: Partial<typeof phone.network>) {
  Object.assign(phone.network, change);
  for (const listener of listeners) listener(read());
}
