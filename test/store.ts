/** The app's store, for tests in layers that know none of it. */
export { createAppStore } from '@/store';
