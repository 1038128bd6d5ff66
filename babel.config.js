module.exports = (api) => {
  const isTest = api.env('test');
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // Animations in a browser need no copy of their source text for a second engine.
  const worklets = [
    'react-native-worklets/plugin',
    { omitNativeOnlyData: true, substituteWebPlatformChecks: true },
  ];
  // Jest runs modules as CommonJS, where a plain import() is refused.
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    plugins: [...(isWeb ? [worklets] : []), ...(isTest ? ['@babel/plugin-transform-dynamic-import'] : [])],
  };
};
