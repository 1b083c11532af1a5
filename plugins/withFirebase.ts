import {
  CodeGenerator,
  type ConfigPlugin,
  type ExportedConfig,
  withPlugins,
  withPodfile,
} from 'expo/config-plugins';

const notificationIcon = './assets-native/notification_icon.xml';

/** Sets Firebase up on each system that has its file. */
const withFirebase: ConfigPlugin = config => withService(withFirebaseAsPods(config));

// Firebase's Swift packages refuse static frameworks, and it is linked even where it isn't set up.
const withFirebaseAsPods: ConfigPlugin = config =>
  withPodfile(config, result => {
    result.modResults.contents = CodeGenerator.mergeContents({
      src: result.modResults.contents,
      newSrc: '$RNFirebaseDisableSPM = true',
      anchor: /^prepare_react_native_project!/,
      offset: 1,
      tag: 'firebase-as-pods',
      comment: '#',
    }).contents;
    return result;
  });

// The library's plugin changes both projects and fails on one without a file, so that half is dropped.
const withService: ConfigPlugin = config => {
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
