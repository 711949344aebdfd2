const { readdirSync } = require('node:fs');
const { join } = require('node:path');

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

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  resolver: 'react-native-reanimated/jest/resolver',
  roots: ['<rootDir>/core', '<rootDir>/sandbox', '<rootDir>/test'],
  testEnvironment: '<rootDir>/test/environment.js',
  setupFiles: ['<rootDir>/test/libraries.js'],
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  transformIgnorePatterns: [`/node_modules/(?!(${translated.join('|')}))`],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/core/src/$1',
    '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
    '^@test/(.*)$': '<rootDir>/test/$1',
    ...device,
  },
  // The first run translates every library.
  testTimeout: 30_000,
};
