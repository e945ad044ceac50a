// The bundler as it comes: tuning the app's build must not move the floor.
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

module.exports = getDefaultConfig(path.resolve(__dirname, '../../..'));
