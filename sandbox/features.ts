import type { Feature } from './core/feature';
import { session } from './features/session';
import { telemetry } from './features/telemetry';

/** Everything that the sandbox answers, a file for each feature. */
export const features: Feature[] = [session, telemetry];
