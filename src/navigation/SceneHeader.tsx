/*
 * Draws a scene's header from its row in the scene table: a control on the left, the title in the
 * middle and at most one control on the right. The scene's optional fields decide what appears,
 * and the theme picks the colours, 'light' when none is given. A press runs the scene's own action
 * with the app's tools, or goes through leaveScene for the arrow.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '@/assets/images/images';
import { useAppTools } from '@/components/appTools';
import { CloseButton } from '@/components/buttons/CloseButton';
import { Touchable } from '@/components/buttons/Touchable';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { useHeaderHeight } from '@/components/useHeaderHeight';
import { platformOS } from '@/platform/platformOS';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { HITSLOP, iconSize, PAGE_MARGIN, text } from '@/shared/theme/theme';
import { useAppSelector } from '@/state/hooks';
import { leaveScene } from './leaveScene';
import type { Scene } from './Scene';

type Props = { readonly scene: Scene };

/** Lies over the top of the scene's own content; each scene leaves room for it. */
export function SceneHeader({ scene }: Props) {
  const { top } = useSafeAreaInsets();
  const minHeight = useHeaderHeight();
  // A scene with none of these three gets no header, so skip or logout alone doesn't bring one.
  // The return stands below the hooks because React needs them to run in the same order on every
  // render.
  if (!scene.title && !scene.left && !scene.close) return null;

  return (
    <View style={[styles.header, { minHeight, paddingTop: top }]}>
      <View style={styles.side}>
        <LeftControl scene={scene} />
      </View>
      <Title scene={scene} />
      <View style={[styles.side, styles.right]}>
        <RightControl scene={scene} />
      </View>
    </View>
  );
}

function Title({ scene }: Props) {
  const { title, subtitle, theme = 'light' } = scene;
  // A title that is a function is worked out from the state inside the selector, so the header
  // follows when the text changes.
  const words = useAppSelector(state => (typeof title === 'function' ? title(state) : title));
  // The empty view still fills the middle; without it the right control would move up beside the
  // left one.
  if (!words) return <View style={styles.title} />;

  return (
    <View style={styles.title}>
      <ShapeLabel role="heading" numberOfLines={2} style={[text.title.scene[theme], styles.words]}>
        {words}
      </ShapeLabel>
      {subtitle && <ShapeLabel style={text.body.secondary[theme]}>{subtitle}</ShapeLabel>}
    </View>
  );
}

function LeftControl({ scene }: Props) {
  const tools = useAppTools();
  if (scene.left === 'logo') {
    return <images.zavLogoWhite height={30} accessibilityLabel="ZAV" />;
  }
  // No left field means no arrow, even when the scene has its own back action.
  if (scene.left !== 'back') return null;

  // The arrow's shape follows the platform and its colour the theme; any platform but iOS gets the
  // Android one.
  const arrows = images.backArrow[platformOS === 'ios' ? 'iOS' : 'android'];
  const Arrow = arrows[scene.theme ?? 'light'];
  return (
    <Control
      label="Back"
      testID={accessibilityLabels.backButton.back}
      onPress={() => leaveScene(scene, tools)}
    >
      <Arrow width={iconSize.medium} height={iconSize.medium} />
    </Control>
  );
}

/**
 * If a scene should have several of these, the first in the order close, skip, logout wins and the
 * others are not drawn.
 */
function RightControl({ scene }: Props) {
  const tools = useAppTools();
  const { close, skip, logout, theme = 'light' } = scene;

  if (close) return <CloseButton theme={theme} action={() => close(tools)} />;
  if (skip) {
    return (
      <Control label="Skip" onPress={() => skip(tools)}>
        <ShapeLabel style={[text.body.primary[theme], text.decoration.bold]}>SKIP</ShapeLabel>
      </Control>
    );
  }
  if (logout) {
    return (
      <Control
        label="Log Out"
        testID={accessibilityLabels.tabBar.logoutButton}
        onPress={() => logout(tools)}
      >
        <ShapeLabel style={text.body.primary[theme]}>Log Out</ShapeLabel>
      </Control>
    );
  }
  return null;
}

type ControlProps = {
  readonly label: string;
  readonly testID?: string;
  readonly onPress: () => void;
  readonly children: ReactElement;
};

/**
 * The label names the control for screen readers, which an arrow alone would not do, and tests can
 * find the button by it. The hitSlop lets presses just outside the small content count.
 */
function Control({ label, testID, onPress, children }: ControlProps) {
  return (
    <Touchable role="button" aria-label={label} testID={testID} hitSlop={HITSLOP} onPress={onPress}>
      {children}
    </Touchable>
  );
}

/**
 * The header lies over the content, so 'box-none' lets touches between its controls through to the
 * scene below. Each side is at least as wide as the arrow, which keeps the title centred when only
 * an arrow is shown; a wider control such as 'Log Out' shifts it.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: PAGE_MARGIN,
    pointerEvents: 'box-none',
  },
  side: { minWidth: iconSize.medium, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  title: { flex: 1, alignItems: 'center' },
  words: { textAlign: 'center' },
});
