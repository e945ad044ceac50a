module.exports = (api) => {
  const inTests = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Jest can't run native dynamic imports, and lazily loaded screens are made of them.
    plugins: inTests ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
