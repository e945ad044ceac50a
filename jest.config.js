const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const preset = require('jest-expo/android/jest-preset');

const transformed = [
  '(jest-)?react-native',
  '@react-native(-community|-async-storage)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'react-navigation',
  '@react-navigation/.*',
  'react-redux',
  '@reduxjs/toolkit',
  'immer',
  'redux',
  'reselect',
  'redux-thunk',
  'jotai',
  'zustand',
  '@shopify',
  '@urql',
  'wonka',
  'd3-.*',
  'internmap',
].join('|');

const SCRIPTS = '\\.[jt]sx?$';
const [babelJest, options] = preset.transform[SCRIPTS];
const madeFrom = createHash('sha256');
for (const file of [
  'babel.config.js',
  'package-lock.json',
  'app/component-library/index.ts',
  'scripts/lib/importDirectly.cjs',
]) {
  madeFrom.update(readFileSync(`${__dirname}/${file}`));
}

module.exports = {
  preset: 'jest-expo/android',
  transform: {
    [SCRIPTS]: [
      '<rootDir>/jest.transformer.js',
      { babelJest, options, madeFrom: madeFrom.digest('hex') },
    ],
  },
  testEnvironment: '<rootDir>/jest.environment.js',
  rootDir: __dirname,
  // Allows 20 seconds, because the first test of a file also loads its modules. That takes long if
  // the modules are not cached yet.
  testTimeout: 20_000,
  // Jest's default limit is half a second, but a worker takes longer to free its memory, even
  // without any work left.
  workerGracefulExitTimeout: 10_000,
  roots: ['<rootDir>/app', '<rootDir>/e2e/android'],
  resolver: '<rootDir>/jest.resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: [
    '<rootDir>/app/utilities/tests/setup.ts',
    '<rootDir>/e2e/android/releaseReact.ts',
    '<rootDir>/app/utilities/tests/endWithTest.ts',
  ],
  moduleNameMapper: {
    // Uses the `.js` builds of these packages, because Jest can neither run nor compile their
    // `.mjs` files.
    '^(d3-[\\w-]+)$': '<rootDir>/node_modules/$1/dist/$1.js',
    '^\\.\\./mockNativeComponent$': '<rootDir>/app/utilities/tests/nativeComponent',
    // No third-party SDK runs in tests. Each has a fake next to it, which a test can control.
    '^~/platform/(\\w+)/\\1$': '<rootDir>/app/platform/$1/$1.fake',
    '^~/platform/(webView/\\w+View|pdf/Pdf|nativeModule/CarvolinManager)$':
      '<rootDir>/app/platform/$1.fake',
    '^~/(.*)$': '<rootDir>/app/$1',
  },
  transformIgnorePatterns: [`/node_modules/(?!(${transformed}))`],
};
