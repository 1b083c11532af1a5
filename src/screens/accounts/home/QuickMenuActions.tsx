import { Pressable, StyleSheet, Text, View } from 'react-native';
import { NotificationBubble } from '@/components/NotificationBubble';
import { Badge } from '@/navigation/menu/Badge';
import { selectUnreadCount } from '@/navigation/menu/selectUnreadCount';
import { getWidthPercentage } from '@/shared/theme/layout';
import { ACTIVE_OPACITY, CARD_BORDER_RADIUS, color, shadow, text } from '@/shared/theme/theme';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { type QuickAction, quickActions, runQuickAction } from './quickActions';

/** The ways to move money, and the menu, within reach of a thumb. */
export function QuickMenuActions() {
  return (
    <View style={styles.row}>
      {quickActions.map(action => (
        <QuickActionButton key={action.text} action={action} />
      ))}
    </View>
  );
}

function QuickActionButton({ action }: { readonly action: QuickAction }) {
  const dispatch = useAppDispatch();
  const { text: label, icon: Icon, backgroundColor, isOnDark = false } = action;

  return (
    <Pressable
      role="button"
      aria-label={`${label} Quick Menu Action`}
      accessibilityHint={action.hint}
      onPress={() => dispatch(runQuickAction(action))}
      style={({ pressed }) => [styles.button, { backgroundColor }, pressed && styles.pressed]}
    >
      <View style={styles.cap}>
        <Icon width={28} height={28} />
      </View>
      <View style={styles.name}>
        <Text numberOfLines={1} style={text.body.tertiary[isOnDark ? 'light' : 'dark']}>
          {label}
        </Text>
      </View>
      {label === 'Menu' && <MenuMark />}
    </Pressable>
  );
}

/** What waits in the menu: unread messages, else something new. */
function MenuMark() {
  const unreadCount = useAppSelector(selectUnreadCount);
  const isNew = useAppSelector(state => state.global.isMainMenuNewBadgeVisible);
  if (unreadCount > 0) return <NotificationBubble count={unreadCount} style={styles.mark} />;
  return isNew && <Badge text="New" style={styles.mark} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: getWidthPercentage(15) },
  button: { flex: 1, height: 83, borderRadius: CARD_BORDER_RADIUS, ...shadow },
  pressed: { opacity: ACTIVE_OPACITY },
  cap: {
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: CARD_BORDER_RADIUS,
    borderTopRightRadius: CARD_BORDER_RADIUS,
    borderBottomLeftRadius: 27,
    borderBottomRightRadius: 27,
    backgroundColor: color.light,
  },
  name: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  mark: { position: 'absolute', top: -8, right: -4 },
});
