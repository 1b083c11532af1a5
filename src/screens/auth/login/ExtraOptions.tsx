/*
 * Draws a row of shortcuts from a fixed table. Each entry brings its own thunk, so the component
 * only dispatches what was pressed and needs no case for a single option. The state affects
 * nothing but colour: an option with an icon is highlighted, or dimmed while Quick Send is off,
 * and can be pressed either way.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '@/assets/images/ImageComponent';
import { images } from '@/assets/images/images';
import { Touchable } from '@/components/buttons/Touchable';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { platformOS } from '@/platform/platformOS';
import { logEvent } from '@/shared/analytics/analytics';
import { webLinks } from '@/shared/links/webLinks';
import { Menu } from '@/shared/overlays';
import { CARD_BORDER_RADIUS, color, text } from '@/shared/theme/theme';
import { onHyperlinkPress } from '@/state/actions/webView/webView';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { Thunk } from '@/state/thunk';
import { openQuickSend } from '../../quickSend/openQuickSend';

type Option = {
  readonly title: string;
  /**
   * An entry with an icon also has its title drawn in the highlight colour.
   */
  readonly icon?: IconComponent;
  readonly action: Thunk;
};

/**
 * Logs the opening twice, once for all systems together and once with the system's name, as in
 * Open_Login_Menu_android.
 */
const openMenu: Thunk = () => {
  Menu.show({ menuType: 'Login' });
  logEvent('Open_Login_Menu');
  logEvent(`Open_Login_Menu_${platformOS}`);
};

/**
 * Built once when the module loads, so an action can't use anything from a render. The titles
 * serve as React keys and have to differ.
 */
const options: readonly Option[] = [
  { title: 'Activate Card', action: onHyperlinkPress(webLinks.activateCard) },
  {
    title: 'Quick Send',
    icon: images.quickSendWhite,
    // The wrapper puts off the call of openQuickSend until the press, while the link above is
    // turned into its action at load.
    action: dispatch => dispatch(openQuickSend()),
  },
  { title: 'More ...', action: openMenu },
];

/** What can be done without logging in, in a bar at the foot of the login card. */
export function ExtraOptions() {
  const dispatch = useAppDispatch();
  // Compared with false on purpose: as long as the state doesn't know, the option looks available.
  const isQuickSendOff = useAppSelector(state => state.quickSend.isEnabled === false);
  const highlight = { color: isQuickSendOff ? color.light : color.special.yellow };

  return (
    <View style={styles.bar}>
      {options.map(({ title, icon: Icon, action }, position) => (
        <Fragment key={title}>
          {position > 0 && <View style={styles.separator} />}
          <Touchable
            role="button"
            accessibilityLabel={title}
            hitSlop={5}
            onPress={() => dispatch(action)}
            style={styles.option}
          >
            {Icon && <Icon width={14} height={14} {...highlight} />}
            <ShapeLabel style={[styles.title, Icon && highlight]}>{title}</ShapeLabel>
          </Touchable>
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
    paddingHorizontal: 4,
    alignSelf: 'stretch',
  },
  title: { ...text.body.tertiary.light, flexShrink: 1, textAlign: 'center' },
});
