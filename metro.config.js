const { createHash } = require('node:crypto');
const { readdirSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const { isLeftOut } = require('./scripts/metro/leftOut');

const config = getDefaultConfig(__dirname);

// Reducers compare every action with all of their types. To ask for a module at each takes phones longer than all else.
const reducers = readdirSync(path.join(__dirname, 'app'), { recursive: true })
  .filter(name => /reducer\.ts$/i.test(name))
  .map(name => [path.join(__dirname, 'app', name), true]);

// Any other module runs when something of it is first used: the start runs only what the first screen needs.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: platform === 'web' || { blockList: Object.fromEntries(reducers) },
  },
});

// The cache doesn't notice a change of the transformer: export with `--clear` after one.
config.transformerPath = require.resolve('./scripts/metro/transformer');

if (process.env.BUNDLE_WORKERS) config.maxWorkers = Number(process.env.BUNDLE_WORKERS);

config.resolver.resolveRequest = (context, name, platform) =>
  isLeftOut(context.originModulePath, name, platform)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// The animation libraries run code on a thread that only a phone has: a played one takes the forms of their own tests.
if (process.env.PLAYED_PHONE) {
  const { resolveRequest } = config.resolver;
  config.resolver.resolveRequest = (context, name, platform) => {
    if (name === 'react-native-worklets')
      return resolveRequest(context, 'react-native-worklets/src/mock', platform);
    const needsThread =
      /react-native-worklets.src/.test(context.originModulePath) ||
      /\b(r|R)eanimatedModule(Instance)?$/.test(name);
    return needsThread
      ? resolveRequest({ ...context, preferNativePlatform: false }, name, 'web')
      : resolveRequest(context, name, platform);
  };
}

// Counted ids would change with each start of the server: `npm run look` mixes scripts of several starts.
if (process.env.NODE_ENV === 'development') {
  config.serializer.createModuleIdFactory = () => path =>
    createHash('sha1').update(path).digest().readUIntBE(0, 6);
}

module.exports = config;
