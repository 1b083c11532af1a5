import { CodeGenerator, type ConfigPlugin, withPodfile } from 'expo/config-plugins';

const insertions = [
  {
    // Firebase's Swift packages refuse static frameworks, and it is linked even where it isn't set up. With
    // its advertising identifier, the app would have to ask whether it may track the customer.
    newSrc: '$RNFirebaseDisableSPM = true\n$RNFirebaseAnalyticsWithoutAdIdSupport = true',
    anchor: /^prepare_react_native_project!/,
    tag: 'firebase-pods',
  },
  {
    // A library asks for a pod of React Native by its former name, which a stranger holds in the registry.
    newSrc: "  pod 'React-Codegen', :path => '../plugins'",
    anchor: /^ *use_expo_modules!/,
    tag: 'former-name',
  },
];

/** Settles which pods the iOS project takes, and from where. */
const withPods: ConfigPlugin = config =>
  withPodfile(config, result => {
    for (const insertion of insertions) {
      const src = result.modResults.contents;
      const merged = CodeGenerator.mergeContents({ src, offset: 1, comment: '#', ...insertion });
      result.modResults.contents = merged.contents;
    }
    return result;
  });

export default withPods;
