import { CodeGenerator, type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const insertion = {
  newSrc: `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`,
  anchor: /^class MainActivity\b/,
  offset: 1,
  tag: 'latest-intent',
  comment: '//',
};

/**
 * Lets the app find the push message that was pressed after Android had ended it: Android starts it with
 * what it was called with the time before, and only then tells it of the press.
 */
const withLatestIntent: ConfigPlugin = config =>
  withMainActivity(config, result => {
    const src = result.modResults.contents;
    result.modResults.contents = CodeGenerator.mergeContents({ src, ...insertion }).contents;
    return result;
  });

export default withLatestIntent;
