import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins';

/** The app is drawn for light: Android's dark theme would turn typed text white. */
const withLightTheme: ConfigPlugin = config =>
  withAndroidStyles(config, result => {
    const theme = result.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme) throw new Error('The Android project has no AppTheme to make light');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    // Some makers' dark mode turns the colours of a light app round, unless it forbids that.
    AndroidConfig.Styles.assignStylesValue(result.modResults, {
      add: true,
      parent: { name: 'AppTheme' },
      name: 'android:forceDarkAllowed',
      value: 'false',
      targetApi: '29',
    });
    return result;
  });

export default withLightTheme;
