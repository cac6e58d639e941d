module.exports = api => {
  const platform = api.caller(caller => caller?.platform);
  const isTest = api.env('test');
  const isWeb = platform === 'web';
  api.cache.using(() => `${platform}:${isTest}`);

  const plugins = [];
  if (isWeb) plugins.push(['react-native-worklets/plugin', { omitNativeOnlyData: true }]);
  if (isTest) plugins.push('@babel/plugin-transform-dynamic-import');

  return {
    presets: [['babel-preset-expo', isWeb ? { worklets: false, reanimated: false } : {}]],
    plugins,
  };
};
