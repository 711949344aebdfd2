import { randomId } from '../device/device';
import { report } from './telemetry';

type Listener = (sessionId: string) => void;

let session: { id: string; projectId: string; capturing: boolean } | undefined;
const tags: Record<string, string> = {};
const listeners = new Set<Listener>();

/**
 * Records how a visit goes, without texts or input: here that it began, paused and went on. One session a run of
 * the app.
 */
export const sessionCapture = {
  start(projectId: string) {
    if (session) return;
    session = { id: randomId(), projectId, capturing: true };
    report('session', { name: 'start', ...session, tags });
    for (const listener of listeners) listener(session.id);
  },
  pause() {
    if (!session?.capturing) return;
    session.capturing = false;
    report('session', { name: 'pause', id: session.id });
  },
  resume() {
    if (!session || session.capturing) return;
    session.capturing = true;
    report('session', { name: 'resume', id: session.id });
  },
  /** Called with the session's id, at once when one runs already. Answers how to stop. */
  onSessionStart(listener: Listener): () => void {
    listeners.add(listener);
    if (session) listener(session.id);
    return () => listeners.delete(listener);
  },
  setTag(name: string, value: string) {
    tags[name] = value;
    if (session?.capturing) report('session', { name: 'tag', id: session.id, tags });
  },
};
