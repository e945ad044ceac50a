module.exports = (api) => {
  const inTests = api.env('test');
  const inBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [
      [
        'babel-preset-expo',
        {
          // The preset's own worklets plugin takes no options, so the browser build brings it along itself.
          web: { reanimated: false },
          // The test runner names no engine, and would get everything for one without classes.
          native: { unstable_transformProfile: 'hermes-stable' },
        },
      ],
    ],
    plugins: [
      // Jest can't run native dynamic imports, and lazily loaded screens are made of them.
      ...(inTests ? ['@babel/plugin-transform-dynamic-import'] : []),
      ...(inBrowser || inTests ? ['./scripts/lib/importDirectly.cjs'] : []),
      // Without this a browser gets every worklet twice: as code, and as a text for another thread.
      ...(inBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
    ],
  };
};
