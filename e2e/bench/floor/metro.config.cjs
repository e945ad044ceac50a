// Uses the bundler's default settings, so that changes to the app's build do not affect the
// baseline.
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

module.exports = getDefaultConfig(path.resolve(__dirname, '../../..'));
