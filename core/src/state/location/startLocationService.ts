import { inTime } from '@/common/inTime';
import {
  unableLocationServiceBasedonLocationFromConfig,
  unableLocationServiceDistanceCheckBasedonLocationFromConfig,
} from '@/common/remote/locationGates';
import { runAndroidService, runIOSService } from './locationService';

/** The remote configuration may never come; then the answers of the last start hold. */
const LONGEST_WAIT = 8000;

/** At each start: asks whom the configuration admits, then runs the service for them or ends it. */
export async function startLocationService(): Promise<void> {
  const gates = Promise.all([
    unableLocationServiceBasedonLocationFromConfig(),
    unableLocationServiceDistanceCheckBasedonLocationFromConfig(),
  ]);
  await inTime(gates, LONGEST_WAIT, () => undefined).catch(() => undefined);
  await Promise.all([runAndroidService(), runIOSService()]);
}
