const untranspiled = [
  '(jest-)?react-native',
  '@react-native',
  '@react-native-async-storage',
  '@react-native-community',
  '@react-navigation',
  'standard-navigation',
  'expo(nent)?',
  '@expo',
  '@gorhom',
  '@native-html',
  '@jsamr',
  'stringify-entities',
  'character-entities',
  'react-redux',
  'redux',
  'reselect',
  'swr',
  'cookie',
  'i18n-js',
  'd3-(shape|path)',
  'supercluster',
  'kdbush',
].join('|');

// Wherever the machine is: the local back-end tells days by this clock.
process.env.TZ = 'UTC';
// Jest keeps what a shell or a container has set.
process.env.NODE_ENV = 'test';

module.exports = {
  preset: 'jest-expo',
  roots: [
    '<rootDir>/app',
    '<rootDir>/platform',
    '<rootDir>/web',
    '<rootDir>/backend',
    '<rootDir>/scripts',
    '<rootDir>/test',
  ],
  resolver: '<rootDir>/test/resolver.js',
  runtime: '<rootDir>/test/runtime.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/test/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/test/setupAfterEnv.ts'],
  transformIgnorePatterns: [`/node_modules/(?!(${untranspiled}))`],
  clearMocks: true,
  // Only there to end a test that hangs. A file's first test also compiles what is loaded on first
  // use, which takes many seconds on a busy machine.
  testTimeout: 180_000,
};
