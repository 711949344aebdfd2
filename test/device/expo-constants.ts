import { readBuildValues } from '@/platform/buildValueList';

export const ExecutionEnvironment = {
  Bare: 'bare',
  Standalone: 'standalone',
  StoreClient: 'storeClient',
} as const;

/** An installed app, built with the values that `npm start` uses. */
export default {
  expoConfig: {
    name: 'Tuvora',
    slug: 'tuvora',
    scheme: 'tuvora',
    version: '1.0.0',
    extra: { buildValues: readBuildValues({}) },
  },
  executionEnvironment: ExecutionEnvironment.Standalone,
  statusBarHeight: 24,
  getWebViewUserAgentAsync: async () => 'Mozilla/5.0 (Linux; Android 16)',
};
