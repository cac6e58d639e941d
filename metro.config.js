const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used: the start runs only what the first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Of all that this file of the navigator would load in a browser it takes one member, which it can do without.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' &&
  name.endsWith('/InteractionManager') &&
  context.originModulePath.includes('@react-navigation/stack')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// Counted ids would change with each start of the server: `npm run look` mixes scripts of several starts.
if (process.env.NODE_ENV === 'development') {
  config.serializer.createModuleIdFactory = () => path =>
    createHash('sha1').update(path).digest().readUIntBE(0, 6);
}

module.exports = config;
