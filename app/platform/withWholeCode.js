const { withGradleProperties } = require('expo/config-plugins');

const KEY = 'android.enableMinifyInReleaseBuilds';

/**
 * Keeps all native code in releases, under its original names. A shrinker could remove code that a
 * package still needs, and only a release on a phone would show that.
 */
module.exports = (config) =>
  withGradleProperties(config, (gradle) => {
    gradle.modResults = [
      ...gradle.modResults.filter(({ key }) => key !== KEY),
      { type: 'property', key: KEY, value: 'false' },
    ];
    return gradle;
  });
