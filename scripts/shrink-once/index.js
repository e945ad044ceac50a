const { isMainThread } = require('node:worker_threads');
const shrink = require('metro-minify-terser');

/** Only what is ready for the bundle stands in such a function. */
const isReady = (code) => /^(__d)?\(function/.test(code);

/**
 * When the bundler leaves out what nobody uses, it writes every module anew at the end, and shrinks
 * it then. Its workers would do so before, for nothing.
 */
module.exports = (options) =>
  isMainThread || isReady(options.code) ? shrink(options) : { code: options.code };
