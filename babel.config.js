module.exports = api => {
  const platform = api.caller(caller => caller?.platform);
  const isTest = api.env('test');
  const isWeb = platform === 'web';
  api.cache.using(() => `${platform}:${isTest}`);

  const plugins = [];
  if (isWeb) plugins.push(['react-native-worklets/plugin', { omitNativeOnlyData: true }]);
  if (isTest) plugins.push('@babel/plugin-transform-dynamic-import');

  const options = isWeb ? { worklets: false, reanimated: false } : {};
  // The tests name no engine, and would be compiled for an older one than devices have.
  if (isTest) options.unstable_transformProfile = 'hermes-stable';

  return { presets: [['babel-preset-expo', options]], plugins };
};
