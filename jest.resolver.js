const path = require('node:path');
const resolve = require('react-native-reanimated/jest/resolver');

/** By the whole paths that aliases stand for: the runner asks four times for each file that imports one. */
const places = new Map();

module.exports = (request, options) => {
  // Within its own package this one looks for other extensions.
  if (!path.isAbsolute(request) || options.basedir.includes('react-native-worklets')) {
    return resolve(request, options);
  }
  const place = places.get(request) ?? resolve(request, options);
  places.set(request, place);
  return place;
};
