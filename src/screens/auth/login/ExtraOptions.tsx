import { Fragment } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { loginImages } from '@/assets/images/loginImages';
import { ACTIVE_OPACITY, CARD_BORDER_RADIUS, color, text } from '@/shared/theme/theme';
import type { Thunk } from '@/state/thunk';
import type { LoginActions } from './loginActions';
import { useLoginActions } from './useLoginActions';

type Option = {
  readonly title: string;
  readonly icon?: ImageComponent;
  readonly action: (actions: LoginActions) => Thunk;
};

const options: readonly Option[] = [
  { title: 'Activate Card', action: actions => actions.activateCard() },
  {
    title: 'Quick Send',
    icon: loginImages.quickSendYellow,
    action: actions => actions.offerQuickSend(),
  },
  { title: 'More ...', action: actions => actions.openMenu() },
];

type Props = { readonly hasButtons: boolean };

/** What can be done without logging in, in a bar at the foot of the login card. */
export function ExtraOptions({ hasButtons }: Props) {
  const run = useLoginActions();
  const shownOptions = hasButtons ? options : [];
  return (
    <View style={styles.bar}>
      {shownOptions.map(({ title, icon: Icon, action }, position) => (
        <Fragment key={title}>
          {position > 0 && <View style={styles.separator} />}
          <Pressable
            role="button"
            accessibilityLabel={title}
            hitSlop={5}
            onPress={() => run(action)}
            style={({ pressed }) => [styles.option, pressed && styles.pressed]}
          >
            {Icon && <Icon width={14} height={14} />}
            <Text style={[styles.title, Icon && styles.highlighted]}>{title}</Text>
          </Pressable>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderBottomLeftRadius: CARD_BORDER_RADIUS,
    borderBottomRightRadius: CARD_BORDER_RADIUS,
    // Darker than the picture's own navy, which lies behind it.
    backgroundColor: '#001226d9',
  },
  separator: { width: 1, height: 18, backgroundColor: '#ffffff4d' },
  option: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    alignSelf: 'stretch',
  },
  pressed: { opacity: ACTIVE_OPACITY },
  title: text.body.tertiary.light,
  highlighted: { color: color.special.yellow },
});
