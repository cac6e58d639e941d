const path = require('node:path');

/** They set up what other modules expect to find. */
const EAGER = new Set(['expo', 'expo-asset']);
const TESTS = /\.test\.tsx?$|@testing-library/;
const TEST_FOLDER = path.join(__dirname, 'test/');

module.exports = api => {
  const platform = api.caller(caller => caller?.platform);
  const isTest = api.env('test');
  const isWeb = platform === 'web';
  api.cache.using(() => `${platform}:${isTest}`);

  const plugins = [];
  if (isWeb) plugins.push(['react-native-worklets/plugin', { omitNativeOnlyData: true }]);
  if (isTest) plugins.push('@babel/plugin-transform-dynamic-import');

  const options = isWeb ? { worklets: false, reanimated: false } : {};
  if (!isTest) return { presets: [['babel-preset-expo', options]], plugins };

  // The tests name no engine, and would be compiled for an older one than devices have.
  options.unstable_transformProfile = 'hermes-stable';
  // Each test file loads the app anew. With this it loads only the modules that it uses.
  const lazyImports = name => !EAGER.has(name);
  const isTests = file => TESTS.test(file) || file.startsWith(TEST_FOLDER);
  return {
    plugins,
    overrides: [
      { test: isTests, presets: [['babel-preset-expo', options]] },
      {
        test: file => !isTests(file),
        presets: [['babel-preset-expo', { ...options, lazyImports }]],
      },
    ],
  };
};
