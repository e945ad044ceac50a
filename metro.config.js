const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const requireReleaseAddress = require('./scripts/lib/requireReleaseAddress.cjs');

const config = getDefaultConfig(__dirname);

const root = __dirname.replace(/[/\\.*+?^${}()|[\]]/g, '\\$&');

// The local service is a program of its own, and its data must never wake the bundler.
config.resolver.blockList = [
  new RegExp(`^${root}[\\\\/](service|\\.local|dist|e2e|android)[\\\\/].*`),
];

// Zod's own index names these, so they would be in the first bundle although nobody uses them:
// messages in fifty languages, validators written as generated code, and JSON Schema.
const unused =
  /[\\/]zod[\\/]v4[\\/](locales[\\/]index|core[\\/](compile|to-json-schema|json-schema[\w-]*))\.c?js$/;

// Reanimated writes every ready-made entrance into the page at the start. The app only fades.
const entrances = /[\\/]react-native-reanimated[\\/].*[\\/]web[\\/]animation[\\/](?!Fade)\w+\.js$/;

// By name, not by its place: every copy of the project on this machine reads the same cache.
config.transformer.minifierPath = 'shrink-once';

// Kept with each module is its minifier, and with each importer of a component the path that the
// index gave for it.
config.cacheVersion = createHash('sha256')
  .update(config.transformer.minifierPath)
  .update(readFileSync(path.join(__dirname, 'app/component-library/index.ts')))
  .digest('hex');

const fromGestureHandler = /[\\/]react-native-gesture-handler[\\/]/;
const reanimatedForGestures = path.join(__dirname, 'app/platform/gestures/reanimated.ts');

/** What React Native for Web does otherwise, or not at all. */
const ownModules = [
  [/react-native-web[\\/]dist[\\/]modules[\\/]useElementLayout[\\/]/, 'layout/useElementLayout.ts'],
  [/react-native-web[\\/]dist[\\/]exports[\\/]BackHandler[\\/]/, 'systemBack/BackHandler.web.ts'],
];

// The browser's half of the navigation container leaves the back button alone.
const idleBackButton = /([\\/]@react-navigation[\\/]native[\\/].*[\\/]useBackButton)\.js$/;

/** What a build for the browser hasn't come across yet. */
const awaited = new Set([fromGestureHandler, idleBackButton, ...ownModules.map(([file]) => file)]);
let isForBrowser = false;

// Where a package has moved such a file, the original would be back in the app, and nobody would know.
process.on('exit', (code) => {
  if (code !== 0 || !isForBrowser || awaited.size === 0) return;
  process.stderr.write(
    `metro.config.js replaces what no package has: ${[...awaited].join(', ')}\n`,
  );
  process.exitCode = 1;
});

config.resolver.resolveRequest = (context, name, platform) => {
  isForBrowser ||= platform === 'web' && !context.dev;
  if (
    platform === 'web' &&
    name === 'react-native-reanimated' &&
    fromGestureHandler.test(context.originModulePath)
  ) {
    awaited.delete(fromGestureHandler);
    return { type: 'sourceFile', filePath: reanimatedForGestures };
  }
  const resolution = context.resolveRequest(context, name, platform);
  const own = ownModules.find(([replaced]) => replaced.test(resolution.filePath));
  if (own) {
    awaited.delete(own[0]);
    return { type: 'sourceFile', filePath: path.join(__dirname, 'app/platform', own[1]) };
  }
  if (idleBackButton.test(resolution.filePath)) {
    awaited.delete(idleBackButton);
    return { type: 'sourceFile', filePath: resolution.filePath.replace(/js$/, 'native.js') };
  }
  const isUnused = [unused, entrances].some((files) => files.test(resolution.filePath));
  return isUnused ? { type: 'empty' } : resolution;
};

// A module runs when something first uses it: start-up pays for the first screen's code only.
config.transformer.getTransformOptions = async (_entries, { dev, platform }) => {
  if (platform === 'android' && !dev) requireReleaseAddress();
  return { transform: { experimentalImportSupport: true, inlineRequires: !dev } };
};

module.exports = config;
