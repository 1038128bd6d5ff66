module.exports = (api) => {
  const isTest = api.env('test');
  // Jest runs modules as CommonJS, where a plain import() is refused.
  return {
    presets: ['babel-preset-expo'],
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
