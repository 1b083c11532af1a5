/*
 * Draws one device as a row: its name, a dot if it is marked as this device, an icon button, and
 * whatever the caller adds at the end, such as a switch. It keeps no data of its own; the button's
 * handler passes through useSinglePress before it is attached.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { Touchable } from '@/components/buttons/Touchable';
import { type PressHandler, useSinglePress } from '@/components/buttons/useSinglePress';
import { color, HITSLOP, iconSize, text } from '@/shared/theme/theme';

type Props = {
  readonly name: string;
  /** Tells the phone in hand from the others. */
  readonly hasDot?: boolean;
  readonly button: {
    /**
     * The button shows only an icon, so this is all that a screen reader has to announce it by.
     */
    readonly label: string;
    readonly Icon: ImageComponent;
    readonly onPress: PressHandler;
  };
  readonly children?: ReactNode;
};

export function DeviceRow({ name, hasDot = false, button, children }: Props) {
  const press = useSinglePress(button.onPress);
  return (
    <View style={styles.row}>
      <View style={styles.device}>
        <Text style={styles.name}>{name}</Text>
        {hasDot && <View accessible role="img" aria-label="This device" style={styles.dot} />}
      </View>
      <Touchable role="button" aria-label={button.label} onPress={press} style={styles.button}>
        <button.Icon width={iconSize.small} height={iconSize.small} />
      </Touchable>
      {children}
    </View>
  );
}

/**
 * The device part takes the width that the button and children leave. React Native doesn't shrink
 * items by default, so flexShrink on the name is what lets a long one wrap instead of pushing the
 * dot out of its place.
 */
const styles = StyleSheet.create({
  // A switch answers beyond its edges, which must not reach the button or the next row.
  row: { flexDirection: 'row', alignItems: 'center', gap: HITSLOP.left, paddingTop: 8 },
  device: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...text.body.primary.dark, flexShrink: 1 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: color.special.darkGrey },
  button: { padding: 10 },
});
