const { withGradleProperties } = require('expo/config-plugins');

/** Sets a property in the `gradle.properties` of the generated Android project. */
module.exports = (config, key, value) =>
  withGradleProperties(config, (gradle) => {
    gradle.modResults = [
      ...gradle.modResults.filter((property) => property.key !== key),
      { type: 'property', key, value },
    ];
    return gradle;
  });
