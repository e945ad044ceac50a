const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const requireReleaseAddress = require('./scripts/lib/requireReleaseAddress.cjs');

const config = getDefaultConfig(__dirname);

const root = __dirname.replace(/[/\\.*+?^${}()|[\]]/g, '\\$&');

// Keeps the bundler out of folders that are not part of the app. Otherwise it would also react when
// the local service changes its data.
config.resolver.blockList = [
  new RegExp(`^${root}[\\\\/](service|\\.local|dist|e2e|android)[\\\\/].*`),
];

// Matches parts of Zod that the app does not use, such as messages in fifty languages. Zod's own
// index imports them, so they would become part of the first download.
const unused =
  /[\\/]zod[\\/]v4[\\/](locales[\\/]index|core[\\/](compile|to-json-schema|json-schema[\w-]*))\.c?js$/;

// Matches Reanimated's predefined entrance animations, except for fades, because the app uses no
// others. At the start, Reanimated would write all of them into the page.
const entrances = /[\\/]react-native-reanimated[\\/].*[\\/]web[\\/]animation[\\/](?!Fade)\w+\.js$/;

// Uses the minifier's package name, because this value is part of the cache's version. A path would
// differ between copies of the project, so they could not share their cache.
config.transformer.minifierPath = 'shrink-once';

// Ignores cached modules once the minifier or the component library's index has changed. Cached
// code is minified and contains file paths from that index.
config.cacheVersion = createHash('sha256')
  .update(config.transformer.minifierPath)
  .update(readFileSync(path.join(__dirname, 'app/component-library/index.ts')))
  .digest('hex');

const fromGestureHandler = /[\\/]react-native-gesture-handler[\\/]/;
const reanimatedForGestures = path.join(__dirname, 'app/platform/gestures/reanimated.ts');

/**
 * Our replacements for modules of React Native for Web. The originals do nothing in the browser, or
 * do not behave as on a phone.
 */
const ownModules = [
  [/react-native-web[\\/]dist[\\/]modules[\\/]useElementLayout[\\/]/, 'layout/useElementLayout.ts'],
  [/react-native-web[\\/]dist[\\/]exports[\\/]BackHandler[\\/]/, 'systemBack/BackHandler.web.ts'],
];

// In the browser, the navigation container's own module ignores the back button. The build uses the
// native version of that module instead.
const idleBackButton = /([\\/]@react-navigation[\\/]native[\\/].*[\\/]useBackButton)\.js$/;

/** The patterns above that have not matched any file in this browser build yet. */
const awaited = new Set([fromGestureHandler, idleBackButton, ...ownModules.map(([file]) => file)]);
let isForBrowser = false;

// Fails the build if one of the modules to replace was not found, for example because its package
// has moved it. Otherwise the app would use the package's own module without notice.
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

// In a release build, runs each module only when it is first used. So the start of the app runs
// only the code of the first screen.
config.transformer.getTransformOptions = async (_entries, { dev, platform }) => {
  if (platform === 'android' && !dev) requireReleaseAddress();
  return { transform: { experimentalImportSupport: true, inlineRequires: !dev } };
};

module.exports = config;
