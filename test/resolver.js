const path = require('node:path');
const fs = require('node:fs');

const platformFolder = path.join(__dirname, '..', 'platform') + path.sep;

/** Tests run on the browser forms of the platform modules: the device forms need their native halves. */
module.exports = (request, options) => {
  const file = options.defaultResolver(request, options);
  if (!file.startsWith(platformFolder)) return file;
  const twin = file.replace(/(\.web)?(\.tsx?)$/, '.web$2');
  return fs.existsSync(twin) ? twin : file;
};
