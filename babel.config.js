const isAppCode = (file = '') =>
  /[\\/]src[\\/]qvo[\\/]/.test(file) && !/node_modules|\.test\.|[\\/]testing[\\/]/.test(file);

module.exports = function (api) {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isTest = api.env('test');
  // Node runs the same modern code as the phone's engine.
  const engine = isTest && { unstable_transformProfile: 'hermes-stable' };
  return {
    presets: [
      // A browser has no second engine that would need the source text of the animation functions.
      isWeb && { plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] },
      ['babel-preset-expo', { ...engine, web: { worklets: false, reanimated: false } }],
    ].filter(Boolean),
    // Metro loads a module on first use. Tests do the same, so they only pay for what they open.
    overrides: isTest
      ? [
          {
            test: isAppCode,
            presets: [['babel-preset-expo', { ...engine, lazyImports: () => true }]],
          },
        ]
      : [],
  };
};
