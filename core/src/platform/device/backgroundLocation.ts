import * as system from 'expo-location';
import { defineTask } from 'expo-task-manager';

const TASK = 'BackgroundLocation';
const QUARTER_HOUR = 15 * 60_000;

interface Work {
  run(): Promise<void>;
  /** What the phone shows while the service runs, in the customer's language. */
  notice(): { title: string; text: string };
}

let work: Work | undefined;

defineTask(TASK, async ({ error }) => {
  if (!error) await work?.run();
});

/** Says what the service does at each of its runs. Called once, when the app loads. */
export function setBackgroundLocationWork(toDo: Work) {
  work = toDo;
}

/** Android's service that runs now and then while the app is away. Both calls may be repeated in any state. */
export const BackgroundLocation = {
  startService() {
    const { title, text } = work?.notice() ?? { title: '', text: '' };
    system
      .startLocationUpdatesAsync(TASK, {
        accuracy: system.LocationAccuracy.Balanced,
        timeInterval: QUARTER_HOUR,
        foregroundService: { notificationTitle: title, notificationBody: text },
      })
      .catch(() => undefined);
  },

  stopService() {
    system
      .hasStartedLocationUpdatesAsync(TASK)
      .then((started) => (started ? system.stopLocationUpdatesAsync(TASK) : undefined))
      .catch(() => undefined);
  },
};
