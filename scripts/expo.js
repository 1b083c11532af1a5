/**
 * Expo's command line, off the network and alike in every system's shell.
 * `--default LOCAL_SERVER=false` sets EXPO_PUBLIC_LOCAL_SERVER, unless the environment does.
 * `--no-env-file` keeps `.env.local` out of a build for the tests: it may name the real bank.
 */
const { spawnSync } = require('node:child_process');

const { argv, env } = process;

env.EXPO_OFFLINE ??= '1';
env.EXPO_NO_TELEMETRY ??= '1';

while (argv.includes('--default')) {
  const [, setting] = argv.splice(argv.indexOf('--default'), 2);
  const [name, ...value] = setting.split('=');
  env[`EXPO_PUBLIC_${name}`] ||= value.join('=');
}

if (argv.includes('--no-env-file')) {
  argv.splice(argv.indexOf('--no-env-file'), 1);
  env.EXPO_NO_DOTENV = '1';
}

// Expo ends its server when the browser can't be opened.
if (argv.includes('start') && !hasBrowser()) env.BROWSER ??= 'none';

require('expo/bin/cli');

function hasBrowser() {
  if (process.platform !== 'linux') return true;
  if (!env.DISPLAY && !env.WAYLAND_DISPLAY) return false;
  const { stdout } = spawnSync('xdg-settings', ['get', 'default-web-browser'], {
    encoding: 'utf8',
  });
  return Boolean(stdout?.trim());
}
