const { isMainThread } = require('node:worker_threads');
const shrink = require('metro-minify-terser');

/**
 * Returns whether the bundler has already wrapped the code in a function, which it does right
 * before it writes the bundle.
 */
const isReady = (code) => /^(__d)?\(function/.test(code);

/**
 * Minifies each module only once. If the bundler removes unused code, it calls this function twice
 * for each module. The first call then returns the code unchanged.
 */
module.exports = (options) =>
  isMainThread || isReady(options.code) ? shrink(options) : { code: options.code };
