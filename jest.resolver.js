const path = require('node:path');
const resolve = require('react-native-reanimated/jest/resolver');

/** The results by full path. Jest asks four times for each file that imports the same alias. */
const places = new Map();

module.exports = (request, options) => {
  // Within its own package, `react-native-worklets` looks for other extensions.
  if (!path.isAbsolute(request) || options.basedir.includes('react-native-worklets')) {
    return resolve(request, options);
  }
  const place = places.get(request) ?? resolve(request, options);
  places.set(request, place);
  return place;
};
