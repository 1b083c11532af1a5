import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { announce } from '@/platform/display/announce';
import { liveRegion } from '@/platform/display/liveRegion';
import { getHeightPercentage } from '@/shared/theme/layout';
import { palette } from '@/shared/theme/palette';
import {
  BAR_TEXT_SCALE,
  color,
  HITSLOP,
  PAGE_MARGIN,
  text as textStyles,
} from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';
import { doublePress } from '../overlays/doublePress';
import { useDeliberatePress } from '../overlays/useDeliberatePress';
import { useTimeLimit } from './useTimeLimit';

type Props = {
  readonly message: string;
  /** Stands under the screen instead of over its foot, where the only way on may be. */
  readonly takesRoom?: boolean;
  /** Without it the bar can't be sent away. */
  readonly onDismiss: (() => void) | undefined;
  readonly button?:
    | { readonly text: string; readonly label: string; readonly onPress: () => void }
    | undefined;
};

/** The dark bar at the foot of the screen. A press sends it away from the buttons that it covers. */
export function SnackbarBar({ message, takesRoom = false, onDismiss, button }: Props) {
  const insetBottom = useSafeAreaInsets().bottom;
  const [isSentAway, setIsSentAway] = useState(false);
  const sendAway = useDeliberatePress(onDismiss && (() => setIsSentAway(true)));
  // Unseen, it still takes the second half of a double press, which might else land on "Send".
  useTimeLimit(isSentAway, doublePress, () => onDismiss?.());
  useEffect(() => announce(message), [message]);

  return (
    <Pressable
      // Screen readers and keyboards reach what it covers anyway.
      accessible={false}
      tabIndex={-1}
      onPress={sendAway}
      style={[
        styles.bar,
        !takesRoom && styles.floating,
        isSentAway && styles.unseen,
        { paddingBottom: insetBottom + styles.bar.paddingTop },
      ]}
    >
      <Text
        role="alert"
        {...liveRegion}
        maxFontSizeMultiplier={BAR_TEXT_SCALE}
        style={styles.message}
      >
        {message}
      </Text>
      {button && (
        <Touchable
          role="button"
          accessibilityLabel={button.label}
          hitSlop={HITSLOP}
          onPress={button.onPress}
          activeOpacity={0.6}
        >
          <Text maxFontSizeMultiplier={BAR_TEXT_SCALE} style={styles.button}>
            {button.text.toUpperCase()}
          </Text>
        </Touchable>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 15,
    paddingHorizontal: PAGE_MARGIN,
    backgroundColor: palette.black,
  },
  floating: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  unseen: { opacity: 0 },
  message: { ...textStyles.body.secondary.light, flex: 1 },
  button: {
    ...textStyles.body.secondary.light,
    marginLeft: getHeightPercentage(20),
    color: color.special.blue,
    fontWeight: 'bold',
  },
});
