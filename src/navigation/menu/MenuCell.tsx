/*
 * Draws one cell of the menu grid as a button: title, icon and description, with a mark for what
 * is unread or new. Whether it is open or new is decided by the grid, and the cell itself reads
 * just the unread count from the store. The count goes before the badge, so a cell that is both
 * unread and new shows only the bubble.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NotificationBubble } from '@/components/NotificationBubble';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { ACTIVE_OPACITY, card, color, formField, text } from '@/shared/theme/theme';
import { useAppSelector } from '@/state/hooks';
import { Badge } from './Badge';
import type { MenuEntry } from './MenuEntry';

type Props = {
  readonly entry: MenuEntry;
  readonly isOpen: boolean;
  readonly isNew: boolean;
  readonly onPress: () => void;
};

export function MenuCell({ entry, isOpen, isNew, onPress }: Props) {
  const { text: title, icon: Icon, description, specialText, subMenuItems } = entry;
  // An entry without `specialText` counts as 0 and gets no bubble.
  const unreadCount = useAppSelector(state => specialText?.(state) ?? 0);

  // MenuGrid asks the same hook for its number of columns, and the widths rely on that. Two cells
  // of 48% leave a gap of 4% between them, and with large text one cell takes the whole row.
  const isTextLarge = useIsTextLarge();
  // `aria-expanded` stays undefined for an entry without items, so that it isn't announced as
  // something that unfolds.
  return (
    <Touchable
      role="button"
      aria-expanded={subMenuItems && isOpen}
      once
      onPress={onPress}
      activeOpacity={isOpen ? 1 : ACTIVE_OPACITY}
      style={[styles.cell, isTextLarge && styles.alone, isOpen && formField.selected]}
    >
      <View style={styles.top}>
        <Text style={styles.title}>{title}</Text>
        <View style={[styles.disc, isOpen && styles.openDisc]}>
          <Icon width={22} height={22} />
          {unreadCount > 0 && <NotificationBubble count={unreadCount} style={styles.bubble} />}
        </View>
      </View>
      <Text style={styles.description}>{description}</Text>
      {isNew && unreadCount === 0 && <Badge text="New" style={styles.badge} />}
    </Touchable>
  );
}

/**
 * Also the least height of the top line, so a short title doesn't make it lower than the disc.
 */
const discSize = 38;
const paleLavender = '#ecebfa';

const styles = StyleSheet.create({
  cell: {
    ...formField.shape.roundedSquare,
    ...card.shadow,
    width: '48%',
    padding: 12,
  },
  alone: { width: '100%' },
  top: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: discSize },
  title: { ...text.body.secondary.dark, ...text.decoration.bold, flex: 1, minWidth: 0 },
  disc: {
    width: discSize,
    height: discSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: discSize / 2,
    backgroundColor: paleLavender,
  },
  openDisc: { backgroundColor: color.special.yellow },
  description: { ...text.body.tertiary.dark, marginTop: 8 },
  bubble: { position: 'absolute', top: -6, right: -6 },
  badge: { position: 'absolute', top: -5, right: -5 },
});
