import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { announce } from '@/platform/display/announce';
import { liveRegion } from '@/platform/display/liveRegion';
import { getHeightPercentage, getShape } from '@/shared/theme/layout';
import { palette } from '@/shared/theme/palette';
import { text as textStyles } from '@/shared/theme/theme';

type Props = {
  /** Without a text the strip has no height. */
  readonly text?: string | undefined;
  readonly accessibilityLabel?: string | undefined;
};

/** What went wrong, in a dark strip at the foot of a dialog's card. */
export function Toast({ text, accessibilityLabel }: Props) {
  useEffect(() => announce(text), [text]);
  return (
    <View {...liveRegion} accessibilityLiveRegion="assertive" role="alert" style={styles.strip}>
      {text ? (
        <Text accessibilityLabel={accessibilityLabel} style={styles.text}>
          {text}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    width: '100%',
    backgroundColor: palette.black,
    borderBottomLeftRadius: getShape().ROUNDED_RECTANGLE,
    borderBottomRightRadius: getShape().ROUNDED_RECTANGLE,
  },
  text: { ...textStyles.body.secondary.light, margin: getHeightPercentage(15) },
});
