import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Feature } from './core/feature';

const parts = {
  schema: true,
  resolvers: true,
  rest: true,
  services: true,
  pages: true,
  contentData: true,
  files: true,
  configuration: true,
} satisfies Record<keyof Feature, true>;

function isFeature(value: unknown): value is Feature {
  const names = Object.keys(value ?? {});
  return names.length > 0 && names.every((name) => name in parts);
}

/** Everything that the sandbox answers: each `Feature` that a file below `features/` exports. None needs listing. */
export const features: Feature[] = readdirSync(join(__dirname, 'features'), {
  recursive: true,
  encoding: 'utf8',
})
  .filter((file) => /(?<!\.test)\.ts$/.test(file))
  .sort()
  .flatMap((file) => Object.values(require(`./features/${file}`)).filter(isFeature));
