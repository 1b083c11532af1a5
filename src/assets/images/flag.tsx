import { StyleSheet } from 'react-native';
import { G, Path, Svg } from 'react-native-svg';
import type { ImageComponent } from './ImageComponent';
import { ink } from './ink';
import { PictureFrame } from './PictureFrame';

const natural = { width: 30, height: 20 };

/** A colour and the outline it fills, on a field of 30 by 20. */
export type Patch = readonly [color: string, outline: string];

/** A flag from its patches, laid one over the other; `canton` fills the upper left quarter. */
export function flag(patches: readonly Patch[], canton: readonly Patch[] = []): ImageComponent {
  // The edge keeps a white flag apart from a white page.
  return ({ style, ...props }) => (
    <PictureFrame {...props} natural={natural} style={[styles.edge, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 30 20">
        <Patches of={patches} />
        <G transform="scale(0.5)">
          <Patches of={canton} />
        </G>
      </Svg>
    </PictureFrame>
  );
}

function Patches({ of: patches }: { of: readonly Patch[] }) {
  return patches.map(([color, outline]) => <Path key={color + outline} fill={color} d={outline} />);
}

const styles = StyleSheet.create({
  edge: {
    borderColor: ink.silver,
    borderRadius: 2,
    borderWidth: StyleSheet.hairlineWidth,
    overflow: 'hidden',
  },
});
