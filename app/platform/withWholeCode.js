const setGradleProperty = require('./setGradleProperty');

/**
 * Keeps all native code in releases, under its original names. A shrinker could remove code that a
 * package still needs, and only a release on a phone would show that.
 */
module.exports = (config) =>
  setGradleProperty(config, 'android.enableMinifyInReleaseBuilds', 'false');
