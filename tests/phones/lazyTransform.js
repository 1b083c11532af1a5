const { createTransformer } = require('babel-jest');

/** As in the bundle, the app's code runs when it is first used, by whatever path it is imported. */
module.exports = {
  createTransformer: babel =>
    createTransformer({ ...babel, presets: [['babel-preset-expo', { lazyImports: () => true }]] }),
};
