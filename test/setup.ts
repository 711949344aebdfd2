import { failOnRefusals, resetPhone } from './phone';

// The app in a test talks to a sandbox of its own, in this process.
beforeEach(resetPhone);
afterEach(failOnRefusals);
