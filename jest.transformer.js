const { createHash } = require('node:crypto');

/**
 * Compiles like the preset, but with a simpler cache key. The preset's key takes most of a file's
 * loading time, because it loads the whole configuration again. Jest's own key differs between runs
 * with and without `--silent`, so these could not share the cache.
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
