import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const config: ExpoConfig = {
  name: 'ZAV Mobile',
  slug: 'zav-mobile',
  version,
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single' },
};

export default config;
