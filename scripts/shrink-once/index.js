const { isMainThread } = require('node:worker_threads');
const shrink = require('metro-minify-terser');

/** Returns whether the code is ready for the bundle. Only then is it wrapped in such a function. */
const isReady = (code) => /^(__d)?\(function/.test(code);

/**
 * Minifies each module only once. If the bundler leaves out unused code, it writes and minifies
 * every module again at the end. So its workers do not need to minify before.
 */
module.exports = (options) =>
  isMainThread || isReady(options.code) ? shrink(options) : { code: options.code };
