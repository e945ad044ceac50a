const { withGradleProperties } = require('expo/config-plugins');

const KEY = 'android.enableMinifyInReleaseBuilds';

/**
 * Releases keep all native code under its own names. The kits that draw PDFs and share files say
 * nothing of what a shrinker has to leave, and only a release on a phone would show what is missing.
 */
module.exports = (config) =>
  withGradleProperties(config, (gradle) => {
    gradle.modResults = [
      ...gradle.modResults.filter(({ key }) => key !== KEY),
      { type: 'property', key: KEY, value: 'false' },
    ];
    return gradle;
  });
