const path = require('node:path');
const fs = require('node:fs');

const platformFolder = path.join(__dirname, '..', 'platform') + path.sep;

/**
 * Tests run on the browser forms of the platform modules: the device forms need their native halves.
 * A test that plays the native half names the device form with its ending.
 */
module.exports = (request, options) => {
  const file = options.defaultResolver(request, options);
  if (!file.startsWith(platformFolder) || /^\.\/\w+\.tsx?$/.test(request)) return file;
  const twin = file.replace(/(\.web)?(\.tsx?)$/, '.web$2');
  return fs.existsSync(twin) ? twin : file;
};
