import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NotificationBubble } from '@/components/NotificationBubble';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { Badge } from '@/navigation/menu/Badge';
import { selectUnreadCount } from '@/navigation/menu/selectUnreadCount';
import { CARD_BORDER_RADIUS, color, PAGE_MARGIN, shadow, text } from '@/shared/theme/theme';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { type QuickAction, quickActions, runQuickAction } from './quickActions';

type Props = {
  /** How far scrolling moves the buttons. */
  readonly travel: number;
};

/** The ways to move money, and the menu, within reach of a thumb. */
export function QuickMenuActions({ travel }: Props) {
  return (
    <View style={styles.row}>
      {quickActions.map(action => (
        <QuickActionButton key={action.text} action={action} travel={travel} />
      ))}
    </View>
  );
}

function QuickActionButton({ action, travel }: Props & { readonly action: QuickAction }) {
  const dispatch = useAppDispatch();
  const { text: label, icon: Icon, backgroundColor, isOnDark = false } = action;

  const mark = useMenuMark(label === 'Menu');

  return (
    <View style={styles.place}>
      <Touchable
        role="button"
        aria-label={`${label} Quick Menu Action${mark ? `, ${mark.spoken}` : ''}`}
        accessibilityHint={action.hint}
        // After a scroll that no finger made, a phone measures the button where it stood before, and
        // would drop the press of a finger that stirs.
        pressRetentionOffset={{ top: travel, bottom: travel }}
        onPress={() => dispatch(runQuickAction(action))}
        style={[styles.button, { backgroundColor }]}
      >
        <View style={styles.cap}>
          <Icon width={28} height={28} />
        </View>
        <View style={styles.name}>
          <ShapeLabel style={text.body.tertiary[isOnDark ? 'light' : 'dark']}>{label}</ShapeLabel>
        </View>
      </Touchable>
      <View aria-hidden style={styles.mark}>
        {mark?.sign}
      </View>
    </View>
  );
}

/** What waits in the menu: unread messages, else something new. */
function useMenuMark(isMenu: boolean) {
  const count = useAppSelector(state => (isMenu ? selectUnreadCount(state) : 0));
  const isNew = useAppSelector(state => isMenu && state.global.isMainMenuNewBadgeVisible);
  if (count > 0) return { spoken: `${count} unread`, sign: <NotificationBubble count={count} /> };
  return isNew ? { spoken: 'New', sign: <Badge text="New" /> } : undefined;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: PAGE_MARGIN },
  place: { flex: 1 },
  button: { height: 83, borderRadius: CARD_BORDER_RADIUS, ...shadow },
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
  name: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  mark: { position: 'absolute', top: -8, right: -4, pointerEvents: 'none' },
});
