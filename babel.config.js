module.exports = (api) => {
  const inTests = api.env('test');
  const inBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [
      [
        'babel-preset-expo',
        {
          // The preset's own worklets plugin accepts no options, so the browser build adds the
          // plugin itself.
          web: { reanimated: false },
          // Names the app's JavaScript engine, because Jest does not. Otherwise the preset would
          // replace modern syntax such as classes.
          native: { unstable_transformProfile: 'hermes-stable' },
        },
      ],
    ],
    plugins: [
      // Replaces dynamic imports, which load the screens, because Jest cannot run them.
      ...(inTests ? ['@babel/plugin-transform-dynamic-import'] : []),
      ...(inBrowser || inTests ? ['./scripts/lib/importDirectly.cjs'] : []),
      // Omits the source text that the plugin attaches to each worklet for other threads. The
      // browser runs the worklet's function itself.
      ...(inBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
    ],
  };
};
