/*
 * Provides the card and the two kinds of row that the settings are built from: one that leads
 * somewhere and one that carries a switch. Both hand their icon, title and description to the
 * private Row and differ in what they put at its right end and in what reacts to a press. The rows
 * keep no state of their own, so what they show is up to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { images } from '@/assets/images/images';
import { Touchable } from '@/components/buttons/Touchable';
import { Switch } from '@/components/forms/Switch';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { toCamelCase } from '@/shared/texts/strings';
import { card, color, iconSize, text } from '@/shared/theme/theme';

type Entry = {
  readonly icon: ImageComponent;
  /**
   * More than a caption: it also goes into the rows' testID and is the switch's accessibility
   * label, so rewording it changes what tests and screen readers find.
   */
  readonly title: string;
  /** Without its full stop. */
  readonly description: string;
};

/** The card around rows that belong together. */
export const SettingsGroup = ({ children }: { readonly children: ReactNode }) => (
  <View testID={accessibilityLabels.settingsPage.cardGroup} style={styles.group}>
    {children}
  </View>
);

/**
 * The touchable wraps the whole row, so a press on the words counts as much as one on the chevron.
 */
export function LinkRow({ onPress, ...entry }: Entry & { readonly onPress: () => void }) {
  return (
    <Touchable
      role="button"
      testID={toCamelCase(`${entry.title} CardItemTouchableOpacity`)}
      onPress={onPress}
    >
      <Row {...entry}>
        <images.chevronRightDark width={iconSize.small} height={iconSize.small} />
      </Row>
    </Touchable>
  );
}

type SwitchProps = Entry & {
  readonly isOn: boolean;
  /**
   * Gets no new value. The caller works out the opposite of the isOn it passed in.
   */
  readonly onSwitch: () => void;
};

/**
 * Here the row itself takes no press, only the switch does. If the caller leaves isOn unchanged
 * after a press, the switch is given the old position again.
 */
export function SwitchRow({ isOn, onSwitch, ...entry }: SwitchProps) {
  return (
    <Row {...entry}>
      <Switch accessibilityLabel={entry.title} isActive={isOn} onPress={onSwitch} />
    </Row>
  );
}

function Row({
  icon: Icon,
  title,
  description,
  children,
}: Entry & { readonly children: ReactNode }) {
  // With large text the framed icon is left out, and its width and the gap of 12 beside it go to
  // the words, which have flex: 1.
  const hasRoomForIcon = !useIsTextLarge();

  return (
    <View testID={toCamelCase(`${title} CardItem`)} style={styles.row}>
      {hasRoomForIcon && (
        <View style={styles.frame}>
          <Icon width={iconSize.small} height={iconSize.small} />
        </View>
      )}
      <View style={styles.words}>
        <Text style={card.text.primary}>{title}</Text>
        <Text style={text.body.secondary.grey}>{`${description}.`}</Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { ...card.shape.roundedSquare, ...card.shadow, backgroundColor: color.light },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15 },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: iconSize.large,
    height: iconSize.large,
    borderRadius: iconSize.large / 2,
    backgroundColor: color.special.darkBlue,
  },
  words: { flex: 1, gap: 2 },
});
