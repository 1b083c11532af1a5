import type { ReactElement } from 'react';
import type { DimensionValue, StyleProp, ViewProps, ViewStyle } from 'react-native';

/** With one side given, the other follows the picture's proportions. Without a label it is decoration. */
export interface ImageProps extends Pick<ViewProps, 'accessibilityLabel' | 'onLayout' | 'testID'> {
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

export type ImageComponent = (props: ImageProps) => ReactElement;

/** A line icon, which a screen may draw in another colour than its own. */
export type IconComponent = (props: ImageProps & { color?: string }) => ReactElement;

/** A group that is also read by names the server sends, not all of which have a picture. */
export function openGroup<Group extends Readonly<Record<string, ImageComponent>>>(
  group: Group,
): Group & Readonly<Record<string, ImageComponent | undefined>> {
  return group;
}
