const { withGradleProperties } = require('expo/config-plugins');

const KEY = 'android.enableMinifyInReleaseBuilds';

/**
 * Releases keep all native code under its own names: what a shrinker takes away that a kit still
 * needs, only a release on a phone would show.
 */
module.exports = (config) =>
  withGradleProperties(config, (gradle) => {
    gradle.modResults = [
      ...gradle.modResults.filter(({ key }) => key !== KEY),
      { type: 'property', key: KEY, value: 'false' },
    ];
    return gradle;
  });
