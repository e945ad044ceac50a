/**
 * Babel as the preset sets it up, but for its cache key: that loads the whole configuration again for
 * each file of each test, which takes longer than all else about loading one. The runner's own key
 * holds the file and these options, so what they are `madeFrom` stands among them.
 */
module.exports = {
  createTransformer({ babelJest, options }) {
    const { getCacheKey, getCacheKeyAsync, ...transformer } =
      require(babelJest).createTransformer(options);
    return transformer;
  },
};
