module.exports = (api) => {
  const inTests = api.env('test');
  const inBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    // The preset's own worklets plugin takes no options, so the browser build brings it along itself.
    presets: [['babel-preset-expo', { web: { reanimated: false } }]],
    plugins: [
      // Jest can't run native dynamic imports, and lazily loaded screens are made of them.
      ...(inTests ? ['@babel/plugin-transform-dynamic-import'] : []),
      ...(inBrowser ? ['./scripts/lib/importDirectly.cjs'] : []),
      // Without this a browser gets every worklet twice: as code, and as a text for another thread.
      ...(inBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
    ],
  };
};
