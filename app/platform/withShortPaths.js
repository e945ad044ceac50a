const setGradleProperty = require('./setGradleProperty');

/**
 * Lets CMake shorten the paths of compiled files, because a build on Windows fails if one is longer
 * than 260 characters. By default, Expo lets CMake shorten only paths of more than 1024 characters.
 * With 0, Expo keeps CMake's own limit.
 */
module.exports = (config) => setGradleProperty(config, 'expo.android.cmakeObjectPathMax', '0');
