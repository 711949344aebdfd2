const { readdirSync } = require('node:fs');
const { join } = require('node:path');
const preset = require('jest-expo/android/jest-preset');

// Tests run in the journeys' time zone, wherever this machine stands. TEST_ZONE=Asia/Tokyo tries another.
process.env.TZ = process.env.TEST_ZONE ?? 'Europe/London';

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
];

/** The app's own code goes through the React Compiler, which Expo's preset sets up as it does for the bundles. */
const [babelJest, babel] = preset.transform['\\.[jt]sx?$'];
const compiled = [babelJest, { ...babel, caller: { ...babel.caller, supportsReactCompiler: true } }];

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  resolver: 'react-native-reanimated/jest/resolver',
  roots: ['<rootDir>/core', '<rootDir>/sandbox', '<rootDir>/test'],
  testEnvironment: '<rootDir>/test/environment.js',
  setupFiles: ['<rootDir>/test/libraries.js'],
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  transform: { '(?<!/node_modules/.*)/core/src/.*(?<!\\.test)\\.tsx?$': compiled },
  transformIgnorePatterns: [`/node_modules/(?!(${translated.join('|')}))`],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/core/src/$1',
    '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
    '^@test/(.*)$': '<rootDir>/test/$1',
    ...device,
  },
  // A screen is translated when a test first opens it.
  testTimeout: 60_000,
  // Every file that starts the app leaves some of it behind in its worker.
  workerIdleMemoryLimit: '1500MB',
};
