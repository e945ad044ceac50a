const path = require('node:path');
const resolve = require('react-native-reanimated/jest/resolver');

/**
 * The resolved files, by requested path. They are stored because Jest resolves the same path four
 * times for each import of an alias such as `~/models`.
 */
const places = new Map();

module.exports = (request, options) => {
  // Does not store results for `react-native-worklets`. Imports inside that package look for other
  // file extensions, so the same path can lead to another file.
  if (!path.isAbsolute(request) || options.basedir.includes('react-native-worklets')) {
    return resolve(request, options);
  }
  const place = places.get(request) ?? resolve(request, options);
  places.set(request, place);
  return place;
};
