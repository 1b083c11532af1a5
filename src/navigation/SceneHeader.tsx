import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { images } from '../assets/images/images';
import { platformOS } from '../platform/platformOS';
import { ACTIVE_OPACITY, HITSLOP, iconSize, text } from '../shared/theme';
import type { AppState } from '../state/rootReducer';
import type { Scene, SceneTheme } from './Scene';
import { useSceneActions } from './useSceneActions';

type Props = { readonly scene: Scene };

/** Lies over the top of the scene's own content; each scene leaves room for it. */
export function SceneHeader({ scene }: Props) {
  const insets = useSafeAreaInsets();
  if (!scene.title && !scene.left && !scene.right) return null;

  return (
    <View style={[styles.header, { paddingTop: insets.top }]}>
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

// More doesn't fit between two controls on a small phone, unless it is written smaller.
const longestTitle = 17;

function Title({ scene }: Props) {
  const { title, subtitle, theme = 'light' } = scene;
  const words = useSelector((state: AppState) =>
    typeof title === 'function' ? title(state) : title,
  );
  if (!words) return <View style={styles.title} />;

  const style = words.length > longestTitle ? text.body.primary[theme] : text.subtitle[theme];
  return (
    <View style={styles.title}>
      <Text accessibilityRole="header" numberOfLines={2} style={[style, styles.words]}>
        {words}
      </Text>
      {subtitle && <Text style={text.body.secondary[theme]}>{subtitle}</Text>}
    </View>
  );
}

function LeftControl({ scene }: Props) {
  const actions = useSceneActions(scene);
  if (scene.left === 'logo') {
    return <images.zavLogoWhite height={30} accessibilityLabel="ZAV" />;
  }
  if (scene.left !== 'back') return null;

  const arrows = images.backArrow[platformOS === 'ios' ? 'iOS' : 'android'];
  const Arrow = arrows[scene.theme ?? 'light'];
  return (
    <Control label="Back" onPress={actions.back}>
      <Arrow width={iconSize.medium} height={iconSize.medium} />
    </Control>
  );
}

function RightControl({ scene }: Props) {
  const actions = useSceneActions(scene);
  const theme = scene.theme ?? 'light';

  switch (scene.right) {
    case 'close':
      return (
        <Control label="Close" onPress={actions.close}>
          <CloseIcon theme={theme} />
        </Control>
      );
    case 'skip':
      return <TextControl words="Skip" theme={theme} onPress={actions.skip} />;
    case 'logout':
      return <TextControl words="Log Out" theme={theme} onPress={actions.close} />;
    default:
      return null;
  }
}

function CloseIcon({ theme }: { readonly theme: SceneTheme }) {
  const Icon = theme === 'dark' ? images.closeDark : images.cancelLight;
  return <Icon width={iconSize.small} height={iconSize.small} />;
}

type ControlProps = {
  readonly label: string;
  readonly onPress: () => void;
  readonly children: React.ReactNode;
};

function Control({ label, onPress, children }: ControlProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={HITSLOP}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {children}
    </Pressable>
  );
}

function TextControl({
  words,
  theme,
  onPress,
}: {
  readonly words: string;
  readonly theme: SceneTheme;
  readonly onPress: () => void;
}) {
  return (
    <Control label={words} onPress={onPress}>
      <Text style={text.body.primary[theme]}>{words}</Text>
    </Control>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  side: { minWidth: iconSize.medium, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  title: { flex: 1, alignItems: 'center' },
  words: { textAlign: 'center' },
  pressed: { opacity: ACTIVE_OPACITY },
});
