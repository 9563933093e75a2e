const isAppCode = (file = '') =>
  /[\\/]src[\\/]qvo[\\/]/.test(file) && !/node_modules|\.test\.|[\\/]testing[\\/]/.test(file);

module.exports = function (api) {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isTest = api.env('test');
  return {
    presets: [
      // A browser has no second engine that would need the source text of the animation functions.
      isWeb && { plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] },
      ['babel-preset-expo', { web: { worklets: false, reanimated: false } }],
    ].filter(Boolean),
    // Metro loads a module on first use. Tests do the same, so they only pay for what they open.
    overrides: isTest
      ? [{ test: isAppCode, presets: [['babel-preset-expo', { lazyImports: () => true }]] }]
      : [],
  };
};
