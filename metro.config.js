const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const root = __dirname.replace(/[/\\.*+?^${}()|[\]]/g, '\\$&');

// The local service is a program of its own, and its data must never wake the bundler.
config.resolver.blockList = [new RegExp(`^${root}/(service|\\.local|dist|e2e|android)/.*`)];

// Validation messages in fifty languages, which nobody reads, would be a sixth of the first bundle.
config.resolver.resolveRequest = (context, name, platform) =>
  name === '../locales/index.js' && /[\\/]zod[\\/]/.test(context.originModulePath)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// A module runs when something first uses it: start-up pays for the first screen's code only.
config.transformer.getTransformOptions = async (_entries, { dev }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: !dev },
});

module.exports = config;
