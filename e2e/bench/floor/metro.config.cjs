// Builds the page that the app's speed is compared with. Uses the bundler's default settings, so
// that changes to the app's own build do not affect this page.
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

module.exports = getDefaultConfig(path.resolve(__dirname, '../../..'));
