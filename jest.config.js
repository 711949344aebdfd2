const { readdirSync } = require('node:fs');
const { join } = require('node:path');
const preset = require('jest-expo/android/jest-preset');

// Tests run in a zone with summer time, wherever this machine stands. TEST_ZONE=Asia/Tokyo tries another.
process.env.TZ = process.env.TEST_ZONE ?? 'Europe/London';

// The workers inherit it. Else each lets gigabytes of garbage lie.
process.env.NODE_OPTIONS = `--max-old-space-size=1500 ${process.env.NODE_OPTIONS ?? ''}`;

/** `test/device` holds a working phone for the tests: a module each for what a real one would provide. */
const device = Object.fromEntries(
  readdirSync(join(__dirname, 'test/device'), { recursive: true })
    .filter((name) => /\.tsx?$/.test(name))
    .map((name) => [`^${name.replace(/\.tsx?$/, '')}$`, `<rootDir>/test/device/${name}`]),
);

/** Packages that come untranslated, as ES modules or with types. */
const translated = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@react-navigation/.*',
  'react-navigation',
  '@native-html/.*',
  'stringify-entities',
  'character-entities-.*',
  '@apollo/client',
  'immer',
  '@reduxjs/toolkit',
  'react-redux',
  'redux.*',
  'reselect',
  'hono',
  'i18next',
  'react-i18next',
  'rxjs',
  'fontkit',
  'linebreak',
  'png-js',
  'restructure',
  'unicode-.*',
  'dfa',
  'brotli',
  'fflate',
  '@noble/.*',
];

/** Expo's preset translates as it does for the phones' bundles. */
const [babelJest, babel] = preset.transform['\\.[jt]sx?$'];
const translatedBy = (caller) => [
  '<rootDir>/test/jest/babel.js',
  { ...babel, babelJest, caller: { ...babel.caller, engine: 'hermes', ...caller } },
];

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  resolver: 'react-native-reanimated/jest/resolver',
  roots: ['<rootDir>/core', '<rootDir>/sandbox', '<rootDir>/test'],
  testEnvironment: '<rootDir>/test/jest/environment.js',
  globalSetup: '<rootDir>/test/jest/translate.js',
  testSequencer: '<rootDir>/test/jest/order.js',
  setupFiles: ['<rootDir>/test/jest/libraries.js'],
  setupFilesAfterEnv: ['<rootDir>/test/jest/setup.ts'],
  transform: {
    // The app's own code goes through the React Compiler.
    '(?<!/node_modules/.*)/core/src/.*(?<!\\.test)\\.tsx?$': translatedBy({ supportsReactCompiler: true }),
    '\\.[jt]sx?$': translatedBy(),
  },
  transformIgnorePatterns: [`/node_modules/(?!(${translated.join('|')}))`],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/core/src/$1',
    '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
    '^@test/(.*)$': '<rootDir>/test/$1',
    ...device,
  },
  // A busy machine takes its time, also to free the memory of a worker that has ended.
  testTimeout: 60_000,
  workerGracefulExitTimeout: 10_000,
};
