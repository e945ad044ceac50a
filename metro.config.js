const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const root = __dirname.replace(/[/\\.*+?^${}()|[\]]/g, '\\$&');

// The local service is a program of its own, and its data must never wake the bundler.
config.resolver.blockList = [new RegExp(`^${root}/(service|\\.local|dist|e2e|android)/.*`)];

module.exports = config;
