const fs = require('node:fs');
const path = require('node:path');

const platformFolder = path.join(__dirname, '..', 'src', 'platform') + path.sep;

/**
 * Gives every test the browser's twin of a device capability, so that no native module is needed.
 * A test that wants another answer replaces the capability with `jest.mock('…/platform/<name>')`;
 * a test of the phone's module itself asks for it as './<name>?phone'.
 */
module.exports = (request, options) => {
  const phone = request.endsWith('?phone');
  const found = options.defaultResolver(
    phone ? request.slice(0, -'?phone'.length) : request,
    options,
  );
  if (phone || !found.startsWith(platformFolder)) return found;
  const plain = found.replace(/\.(android|web)(?=\.tsx?$)/, '');
  const twin = plain.replace(/\.(tsx?)$/, '.web.$1');
  return fs.existsSync(twin) ? twin : plain;
};
