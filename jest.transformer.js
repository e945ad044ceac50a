const { createHash } = require('node:crypto');

/**
 * Babel as the preset configures it, but with a quicker cache key. For each file of each test, the
 * preset's key loads the whole configuration again, which takes most of the file's loading time.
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
