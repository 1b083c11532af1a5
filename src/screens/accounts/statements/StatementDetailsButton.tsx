/*
 * Draws two icon buttons, one above the other, that float near the right edge over what the parent
 * shows. Each half passes its own handler through useSinglePress, so the two are guarded
 * separately.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IconComponent } from '@/assets/images/ImageComponent';
import { Touchable } from '@/components/buttons/Touchable';
import { type PressHandler, useSinglePress } from '@/components/buttons/useSinglePress';
import { color, iconSize, shadow } from '@/shared/theme/theme';

type HalfProps = {
  /**
   * Not drawn: it is the name that a screen reader gives to the icon.
   */
  readonly label: string;
  readonly icon: IconComponent;
  readonly onPress: PressHandler;
};

type Props = { readonly topButton: HalfProps; readonly bottomButton: HalfProps };

/** Two buttons in one pill over the document. */
export function StatementDetailsButton({ topButton, bottomButton }: Props) {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.pill, { bottom: insets.bottom + 28 }]}>
      <Half {...topButton} />
      <View style={styles.divider} />
      <Half {...bottomButton} />
    </View>
  );
}

function Half({ label, icon: Icon, onPress }: HalfProps) {
  const press = useSinglePress(onPress);
  return (
    <Touchable role="button" aria-label={label} onPress={press} style={styles.half}>
      <Icon width={iconSize.small} height={iconSize.small} color={color.dark} />
    </Touchable>
  );
}

/**
 * The divider takes 1 of the 105 in height, and flex shares the rest, 52 to each half.
 */
const styles = StyleSheet.create({
  pill: {
    ...shadow,
    position: 'absolute',
    right: 18,
    width: 44,
    height: 105,
    borderRadius: 30,
    backgroundColor: color.special.yellow,
  },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  divider: { height: 1, marginHorizontal: 8, backgroundColor: color.dark },
});
