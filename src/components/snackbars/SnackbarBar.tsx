import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, Text, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { announce } from '@/platform/display/announce';
import { liveRegion } from '@/platform/display/liveRegion';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { getHeightPercentage } from '@/shared/theme/layout';
import { palette } from '@/shared/theme/palette';
import {
  BAR_TEXT_SCALE,
  color,
  HITSLOP,
  PAGE_MARGIN,
  text as textStyles,
} from '@/shared/theme/theme';
import { Pressable } from '../buttons/Pressable';
import { Touchable } from '../buttons/Touchable';
import { readingTime } from '../buttons/useStandstill';
import { useHasPassed } from '../motion/useHasPassed';

type Props = {
  readonly message: string;
  /** Stands under the screen instead of over its foot, where the only way on may be. */
  readonly takesRoom: boolean;
  /** Then it stands at the top: right above the keyboard is the field that it speaks of. */
  readonly isFootCovered: boolean;
  /** Without it the bar can't be sent away. */
  readonly onDismiss: (() => void) | undefined;
  readonly button?:
    | { readonly text: string; readonly label: string; readonly onPress: () => void }
    | undefined;
};

/** The dark bar at the foot of the screen. A press sends it away from the buttons that it covers. */
export function SnackbarBar({ message, takesRoom, isFootCovered, onDismiss, button }: Props) {
  const staysStill = useStaysStill(!onDismiss);
  const place = usePlace(takesRoom && !staysStill, isFootCovered);
  const isReadable = useHasPassed(readingTime);
  useEffect(() => announce(message), [message]);

  return (
    <Pressable
      // Screen readers and keyboards reach what it covers anyway.
      accessible={false}
      tabIndex={-1}
      onPress={isReadable ? onDismiss : undefined}
      style={[styles.bar, place]}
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

/** Their foot can be done without for a while, and what stands there would move from under the finger. */
const scenesThatStayStill: readonly (string | undefined)[] = [
  sceneNames.LOGIN,
  sceneNames.ACCOUNT_LISTING,
];

function useStaysStill(isEndless: boolean): boolean {
  const scene = useSyncExternalStore(router.moves.listen, router.getCurrentRoute);
  // Only a lost connection has no end there, and until it is back the buttons below the keys lead nowhere.
  if (scene === sceneNames.QUICK_SEND_AMOUNT) return true;
  return !isEndless && scenesThatStayStill.includes(scene);
}

function usePlace(takesRoom: boolean, isFootCovered: boolean): ViewStyle {
  const { top, bottom } = useSafeAreaInsets();
  if (isFootCovered) return { ...styles.floating, top };
  const paddingBottom = bottom + styles.bar.paddingVertical;
  // The screen above leaves room for the phone's own controls too, and the bar takes that back.
  if (takesRoom) return { marginTop: -bottom, paddingBottom };
  return { ...styles.floating, bottom: 0, paddingBottom };
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 15,
    paddingHorizontal: PAGE_MARGIN,
    backgroundColor: palette.black,
  },
  floating: { position: 'absolute', left: 0, right: 0 },
  message: { ...textStyles.body.secondary.light, flex: 1 },
  button: {
    ...textStyles.body.secondary.light,
    marginLeft: getHeightPercentage(20),
    color: color.special.blue,
    fontWeight: 'bold',
  },
});
