const { withGradleProperties } = require('expo/config-plugins');

const KEY = 'expo.android.cmakeObjectPathMax';

/**
 * Lets CMake shorten the paths of compiled files, because a build on Windows fails if one is longer
 * than 260 characters. By default, Expo lets CMake shorten only paths of more than 1024 characters.
 */
module.exports = (config) =>
  withGradleProperties(config, (gradle) => {
    gradle.modResults = [
      ...gradle.modResults.filter(({ key }) => key !== KEY),
      // With 0, Expo keeps CMake's own limit.
      { type: 'property', key: KEY, value: '0' },
    ];
    return gradle;
  });
