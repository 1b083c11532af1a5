/*
 * Draws the rows of keypadRows as buttons and hands each pressed key to onKey. It keeps no amount
 * and judges no key, so what a press does to the amount is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Pressable } from '@/components/buttons/Pressable';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { getHeightPercentage } from '@/shared/theme/layout';
import { CARD_BORDER_RADIUS, color, iconSize, text } from '@/shared/theme/theme';
import { type KeypadKey, keypadRows } from './typeAmount';

/** Its keys fill the panel, so that no touch falls between two of them. */
export function Keypad({ onKey }: { readonly onKey: (key: KeypadKey) => void }) {
  // The first key of a row also identifies the row to React, so no two rows may begin alike. The
  // label matters most for backspace, which is drawn as an icon and gives a screen reader no text.
  return (
    <View testID={accessibilityLabels.quickSend.amountPage.keyboard} style={styles.panel}>
      {keypadRows.map(row => (
        <View key={row[0]} style={styles.row}>
          {row.map(key => (
            <Pressable
              key={key}
              role="button"
              aria-label={key}
              onPress={() => onKey(key)}
              style={({ pressed }) => [styles.key, pressed && styles.pressed]}
            >
              {key === 'backspace' ? (
                <images.backspace
                  width={iconSize.medium}
                  height={iconSize.medium}
                  color={color.light}
                />
              ) : (
                <ShapeLabel style={text.title.secondary.light}>{key}</ShapeLabel>
              )}
            </Pressable>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The keys of a row share its width equally, and a gap or margin between them would open strips
 * that no key answers to. The two digits added to a colour are its opacity in hexadecimal, 40
 * being 64 of 255, about a quarter, and 33 being 51 of 255, a fifth; this works only while the
 * theme's colours are written with six digits.
 */
const styles = StyleSheet.create({
  panel: { padding: 8, borderRadius: 20, backgroundColor: `${color.dark}40` },
  row: { flexDirection: 'row' },
  key: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: getHeightPercentage(62),
    borderRadius: CARD_BORDER_RADIUS,
  },
  pressed: { backgroundColor: `${color.light}33` },
});
