module.exports = function (api) {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [
      // A browser has no second engine that would need the source text of the animation functions.
      isWeb && { plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] },
      ['babel-preset-expo', { web: { worklets: false, reanimated: false } }],
    ].filter(Boolean),
  };
};
