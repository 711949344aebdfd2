import { getCurrentNavigationRoute } from '@/common/nav/routes';
import { crashReports } from '@/platform/vendors/crashReports';
import { type LogLevel, monitoring } from '@/platform/vendors/monitoring';

function record(level: LogLevel, message: string, error: Error, name: string) {
  crashReports.log(message);
  crashReports.recordError(error, name);
  monitoring.log(level, message);
  monitoring.recordError(error);
}

/** Reports an error that nobody caught, with the screen that it happened on. The app goes on. */
export function reportUncaughtError(thrown: unknown): void {
  try {
    const { message, name, stack } = (thrown ?? {}) as Partial<Error>;
    const text = message ?? String(thrown);
    const route = getCurrentNavigationRoute();
    const isWhole = thrown instanceof Error && message && name && stack;
    const error = isWhole ? thrown : new Error(`${text}\n Error Screen name: ${route}`);
    record('WARN', `Handled error on screen ${route}=> ${text}`, error, name || 'Unknown-error');
  } catch (failure) {
    const route = getCurrentNavigationRoute();
    const error = failure as Error;
    record(
      'ERROR',
      `CATCH EXCEPTION on screen ${route}=> ${error?.message}`,
      error?.stack ? error : new Error(`Unexpected Error on screen:${route}`),
      error?.name,
    );
  }
}
