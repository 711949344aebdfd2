/**
 * The layers of `core/src`, lowest first. A file may import from its own layer and from those below it.
 * This script writes them into biome.json, which checks every import: `node scripts/layers.mjs`.
 */
import { readFileSync, writeFileSync } from 'node:fs';

const layers = [
  ['platform'],
  ['common'],
  ['gateway', 'analytics', 'theme'],
  ['state', 'content'],
  ['components'],
  // Content blocks and content screens draw with components, so they stand above them.
  ['content/blocks', 'content/screens'],
  ['screens'],
  ['navigation'],
  ['App', 'store', 'start'],
];

/** Small modules without imports of their own that every layer may use. */
const leaves = [
  'navigation/routes',
  'navigation/navigationRef',
  'navigation/moveTo',
  'theme/palette',
  'theme/fontTable',
  'gateway/store/oldActions',
];

const places = (name) => [`@/${name}`, `@/${name}/**`, `../${name}/**`];

const overrides = layers.slice(0, -1).map((layer, index) => {
  const above = layers.slice(index + 1).flat();
  const nested = layers.flat().filter((name) => layer.some((own) => name.startsWith(`${own}/`)));
  return {
    includes: [
      ...layer.map((name) => `core/src/${name}/**`),
      ...nested.map((name) => `!core/src/${name}/**`),
      ...leaves.map((leaf) => `!core/src/${leaf}.ts`),
    ],
    linter: {
      rules: {
        style: {
          noRestrictedImports: {
            level: 'error',
            options: {
              patterns: [
                {
                  group: ['../../**'],
                  message: "Write imports from another folder as '@/…', so that the layers can be checked.",
                },
                {
                  group: [...above.flatMap(places), ...leaves.map((leaf) => `!@/${leaf}`)],
                  message: `${layer.join(', ')} may not import from a layer above: ${above.join(', ')}.`,
                },
              ],
            },
          },
        },
      },
    },
  };
});

const file = new URL('../biome.json', import.meta.url);
const config = JSON.parse(readFileSync(file, 'utf8'));
writeFileSync(file, `${JSON.stringify({ ...config, overrides }, null, 2)}\n`);
