import type { ReactNode } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { palette } from '@/shared/theme/palette';
import { container, shadow } from '@/shared/theme/theme';
import { TriangleBackground } from './grounds/TriangleBackground';
import { useHeaderHeight } from './useHeaderHeight';

type Props = {
  readonly children: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
  readonly horizontalPadding?: number;
  readonly onLayout?: (event: LayoutChangeEvent) => void;
  readonly showBackgroundGraphics?: boolean;
  /** A band behind the header. */
  readonly showHeaderArea?: boolean;
  readonly showHeaderAreaShadow?: boolean;
};

/** The root of every screen. */
export function Container({
  children,
  style,
  horizontalPadding,
  onLayout,
  showBackgroundGraphics = false,
  showHeaderArea = false,
  showHeaderAreaShadow = false,
}: Props) {
  // Keeps the last button clear of the phone's own controls.
  const paddingBottom = useSafeAreaInsets().bottom;
  const height = useHeaderHeight();

  return (
    <View
      // Else a phone would let the band's `zIndex` count outside, and draw it over the scene's header.
      collapsable={false}
      onLayout={onLayout}
      style={[container, { paddingBottom, paddingHorizontal: horizontalPadding }, style]}
    >
      {showBackgroundGraphics && <TriangleBackground />}
      {showHeaderArea && (
        <View style={[styles.header, { height }, showHeaderAreaShadow && shadow]} />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: palette.white.eef2f4 },
});
