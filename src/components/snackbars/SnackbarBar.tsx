import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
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

type Props = {
  readonly message: string;
  /** Stands under the screen instead of over its foot, where the only way on may be. */
  readonly takesRoom?: boolean;
  readonly button?:
    | { readonly text: string; readonly label: string; readonly onPress: () => void }
    | undefined;
};

/** The dark bar at the foot of the screen. */
export function SnackbarBar({ message, takesRoom = false, button }: Props) {
  const insetBottom = useSafeAreaInsets().bottom;
  return (
    <View
      style={[
        styles.bar,
        !takesRoom && styles.floating,
        { paddingBottom: insetBottom + styles.bar.paddingTop },
      ]}
    >
      <Text
        role="alert"
        aria-live="polite"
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
    </View>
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
  message: { ...textStyles.body.secondary.light, flex: 1 },
  button: {
    ...textStyles.body.secondary.light,
    marginLeft: getHeightPercentage(20),
    color: color.special.blue,
    fontWeight: 'bold',
  },
});
