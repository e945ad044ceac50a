/** Distinguishes the messages of the script below from those of the page itself. */
export const HEIGHT_MESSAGE = 'velmor-height:';

/** Reports the page's height now and whenever it changes. */
export const MEASURE_HEIGHT_SCRIPT = `(() => {
  if (window.velmorHeight) return;
  window.velmorHeight = true;
  const report = () => window.ReactNativeWebView.postMessage(
    '${HEIGHT_MESSAGE}' + document.documentElement.scrollHeight);
  new ResizeObserver(report).observe(document.body);
  report();
})();`;
