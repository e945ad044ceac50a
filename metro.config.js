const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const requireReleaseAddress = require('./scripts/lib/requireReleaseAddress.cjs');

const config = getDefaultConfig(__dirname);

const root = __dirname.replace(/[/\\.*+?^${}()|[\]]/g, '\\$&');

// The local service is a separate program. Changes to its data must not start the bundler.
config.resolver.blockList = [
  new RegExp(`^${root}[\\\\/](service|\\.local|dist|e2e|android)[\\\\/].*`),
];

// Matches modules that nothing uses: messages in fifty languages, generated validators, and JSON
// Schema. Zod's own index imports them, so the first bundle would contain them.
const unused =
  /[\\/]zod[\\/]v4[\\/](locales[\\/]index|core[\\/](compile|to-json-schema|json-schema[\w-]*))\.c?js$/;

// Matches Reanimated's predefined entrance animations, except for fades, because the app uses no
// others. At the start, Reanimated would write all of them into the page.
const entrances = /[\\/]react-native-reanimated[\\/].*[\\/]web[\\/]animation[\\/](?!Fade)\w+\.js$/;

// Uses a package name, because a path would differ between copies of the project. The value is part
// of the cache's version, and all copies on this machine share the cache.
config.transformer.minifierPath = 'shrink-once';

// Cached modules depend on the minifier, and on the path of each component in the library's index.
config.cacheVersion = createHash('sha256')
  .update(config.transformer.minifierPath)
  .update(readFileSync(path.join(__dirname, 'app/component-library/index.ts')))
  .digest('hex');

const fromGestureHandler = /[\\/]react-native-gesture-handler[\\/]/;
const reanimatedForGestures = path.join(__dirname, 'app/platform/gestures/reanimated.ts');

/** Replacements for modules of React Native for Web that behave differently or do nothing. */
const ownModules = [
  [/react-native-web[\\/]dist[\\/]modules[\\/]useElementLayout[\\/]/, 'layout/useElementLayout.ts'],
  [/react-native-web[\\/]dist[\\/]exports[\\/]BackHandler[\\/]/, 'systemBack/BackHandler.web.ts'],
];

// In the browser, the navigation container's own module ignores the back button. The build uses the
// native version of that module instead.
const idleBackButton = /([\\/]@react-navigation[\\/]native[\\/].*[\\/]useBackButton)\.js$/;

/** The patterns above for which a browser build has not found a file yet. */
const awaited = new Set([fromGestureHandler, idleBackButton, ...ownModules.map(([file]) => file)]);
let isForBrowser = false;

// If a package moves one of these files, the app would use the original again without notice. So
// the build fails.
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

// Runs a module when it is first used, so that the start of the app runs only the first screen's
// code.
config.transformer.getTransformOptions = async (_entries, { dev, platform }) => {
  if (platform === 'android' && !dev) requireReleaseAddress();
  return { transform: { experimentalImportSupport: true, inlineRequires: !dev } };
};

module.exports = config;
