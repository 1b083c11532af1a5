import { type ConfigPlugin, type ExportedConfig, withPlugins } from 'expo/config-plugins';

const notificationIcon = './assets-native/notification_icon.xml';

/**
 * Sets Firebase up on each system that has its file. The library's plugin changes both projects and fails
 * on one without a file, so that half is dropped.
 */
const withFirebase: ConfigPlugin = config => {
  const before = { android: modsOf(config, 'android'), ios: modsOf(config, 'ios') };
  const result: ExportedConfig = withPlugins(config, [
    '@react-native-firebase/app',
    ['@react-native-firebase/messaging', { android: { notificationIcon } }],
    ['./plugins/withNotificationIcon', notificationIcon],
  ]);
  for (const system of ['android', 'ios'] as const) {
    if (!config[system]?.googleServicesFile) {
      result.mods = { ...result.mods, [system]: before[system] };
    }
  }
  return result;
};

const modsOf = ({ mods }: ExportedConfig, system: 'android' | 'ios') => ({ ...mods?.[system] });

export default withFirebase;
