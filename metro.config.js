const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the code as it is bundled: each set of them needs a cache of its own.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// Code runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

const twin = file => path.join(__dirname, 'src/platform/display', file);
const browserTwins = {
  'expo-status-bar': twin('statusBar.web.ts'),
  'react-native-safe-area-context': twin('safeArea.web.ts'),
  'react-native-svg': twin('svg.web.tsx'),
};
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, (platform === 'web' && browserTwins[name]) || name, platform);

module.exports = config;
