const { isMainThread } = require('node:worker_threads');
const shrink = require('metro-minify-terser');

/**
 * Returns whether the bundler has already wrapped the code in a function, which it does right
 * before it writes the bundle.
 */
const isReady = (code) => /^(__d)?\(function/.test(code);

/**
 * Minifies each module only once. If the bundler leaves out unused code, it minifies every module
 * again at the end. So this function skips the first time, in the bundler's workers.
 */
module.exports = (options) =>
  isMainThread || isReady(options.code) ? shrink(options) : { code: options.code };
