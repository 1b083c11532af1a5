import type { ComponentType } from 'react';
import { Svg } from 'react-native-svg';
import type { ImageComponent } from './ImageComponent';
import { PictureFrame } from './PictureFrame';

/** One of our own pictures, drawn on a canvas of the given size and shown whole at any other. */
export function drawing(width: number, height: number, Picture: ComponentType): ImageComponent {
  return props => (
    <PictureFrame {...props} natural={{ width, height }}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
        <Picture />
      </Svg>
    </PictureFrame>
  );
}

/** A picture that fills its place, cropped at the edges; `keep` names the part that stays in view. */
export function background(
  width: number,
  height: number,
  Picture: ComponentType,
  keep: 'xMidYMid' | 'xMinYMid' = 'xMidYMid',
): ImageComponent {
  return props => (
    <PictureFrame {...props} natural={{ width, height }} fills>
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 ${width} ${height}`}
        preserveAspectRatio={`${keep} slice`}
      >
        <Picture />
      </Svg>
    </PictureFrame>
  );
}
