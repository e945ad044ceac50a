const { createHash } = require('node:crypto');

/**
 * Babel as the preset configures it, but with another cache key. The preset's key loads the whole
 * configuration again for each file of each test, which takes longer than the rest of loading it.
 * Jest's own key contains all options, so a run with `--silent` could not use the cache of a run
 * without it.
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
