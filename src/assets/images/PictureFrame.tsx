import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageProps } from './ImageComponent';

interface Size {
  width: number;
  height: number;
}

interface Props extends ImageProps {
  /** The picture's own size, and its proportions at any other. */
  natural: Size;
  /** A background picture takes all the room there is. */
  fills?: boolean;
  children: ReactNode;
}

/** The box around every picture: its size, and what a screen reader hears. */
export function PictureFrame({
  natural,
  fills = false,
  width,
  height,
  style,
  accessibilityLabel,
  children,
  ...rest
}: Props) {
  const styled = StyleSheet.flatten(style);
  const all = fills ? '100%' : undefined;
  const size = frameSize(natural, {
    width: width ?? styled?.width ?? all,
    height: height ?? styled?.height ?? all,
  });
  const isDecoration = accessibilityLabel === undefined;

  return (
    <View
      {...rest}
      accessible={!isDecoration}
      aria-hidden={isDecoration}
      aria-label={accessibilityLabel}
      role={isDecoration ? undefined : 'img'}
      style={[styled, size]}
    >
      {children}
    </View>
  );
}

type Sides = Pick<ViewStyle, 'width' | 'height'>;

function frameSize(natural: Size, { width, height }: Sides): ViewStyle {
  const ratio = natural.width / natural.height;
  if (width === undefined && height === undefined) return natural;
  if (typeof width === 'number' && height === undefined) return { width, height: width / ratio };
  if (typeof height === 'number' && width === undefined) return { width: height * ratio, height };
  const isOpen = width === undefined || height === undefined;
  return isOpen ? { width, height, aspectRatio: ratio } : { width, height };
}
