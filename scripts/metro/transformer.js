const { existsSync } = require('node:fs');
const path = require('node:path');
const { unstable_transformerPath } = require('expo/metro-config');

const expo = require(unstable_transformerPath);

/**
 * Expo wraps each export in a getter, in case it changes or is imported in a circle. Our files stand in no circle:
 * plain exports are a quarter shorter, and quicker to read on an engine without a JIT.
 */
const hasPlainExports = (file, source) =>
  !file.includes('node_modules') && !/^export (let|var) /m.test(source.toString());

const LETTERS = 'etnrioasuclfdphmgvybwxk';
const nthName = n => LETTERS[n % LETTERS.length] + (Math.floor(n / LETTERS.length) || '');

/** The minifier would choose names anew for each module. The same ones throughout zip better. */
const withSameNames = ({ minifierConfig, ...config }) => ({
  ...config,
  unstable_disableNormalizePseudoGlobals: true,
  minifierConfig: {
    ...minifierConfig,
    mangle: { ...minifierConfig.mangle, nth_identifier: { get: nthName } },
    output: { ...minifierConfig.output, quote_style: 0 },
  },
});

/** Expo's browser form of a picture is its smallest file. A phone's screen wants the sharpest, at the same size. */
const withSharpestFile = (result, root, file) => {
  if (!existsSync(path.resolve(root, file.replace(/\.png$/, '@3x.png')))) return result;
  const [{ data, type }] = result.output;
  const code = data.code.replace(/\.png(?=["'])/, '@3x.png');
  return { ...result, output: [{ data: { ...data, code }, type }] };
};

const transform = async (config, root, file, source, options) => {
  const liveBindings = hasPlainExports(file, source) ? 'false' : undefined;
  const customTransformOptions = { ...options.customTransformOptions, liveBindings };
  const result = await expo.transform(withSameNames(config), root, file, source, {
    ...options,
    customTransformOptions,
  });
  const isPicture = options.platform === 'web' && options.type === 'asset';
  return isPicture ? withSharpestFile(result, root, file) : result;
};

module.exports = { ...expo, transform };
