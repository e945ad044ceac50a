const { createHash } = require('node:crypto');

/**
 * Babel as the preset sets it up, but for its cache key: that loads the whole configuration again for
 * each file of each test, which takes longer than all else about loading one. The runner's own has
 * every option in it, so that a silent run would find nothing of a loud one's.
 */
module.exports = {
  createTransformer({ babelJest, options, madeFrom }) {
    const { getCacheKey, getCacheKeyAsync, ...transformer } =
      require(babelJest).createTransformer(options);
    return {
      ...transformer,
      getCacheKey: (source, file, { instrument }) =>
        createHash('sha256').update([madeFrom, file, instrument, source].join('\0')).digest('hex'),
    };
  },
};
