// The browser loads the app in two files: what the login needs, and the rest. Were there more of them,
// what they share would be loaded before the login.
const isLoadedWithTheRest = file => /\/src\/(?!platform\/|app\/AppRouter)/.test(file ?? '');

module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    overrides: [{ test: isLoadedWithTheRest, plugins: ['./plugins/lazyImports.js'] }],
  };
};
