const { isMainThread } = require('node:worker_threads');
const shrink = require('metro-minify-terser');

/**
 * Returns whether the bundler has already wrapped the code in a function, which it does right
 * before it writes the bundle.
 */
const isReady = (code) => /^(__d)?\(function/.test(code);

/**
 * Minifies each module only once. If the bundler leaves out unused code, it writes and minifies
 * every module again at the end. So its workers do not need to minify before.
 */
module.exports = (options) =>
  isMainThread || isReady(options.code) ? shrink(options) : { code: options.code };
