import type * as phone from './otherTabs';

/** What a tab shows and holds in memory is its own; cookies and stored values it shares with the others. */
const channel = new BroadcastChannel('restart');
channel.onmessage = () => window.location.reload();

export const restartOtherTabs: typeof phone.restartOtherTabs = () => channel.postMessage(null);
