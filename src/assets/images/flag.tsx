import { StyleSheet } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { ImageComponent } from './ImageComponent';
import { ink } from './ink';
import { PictureFrame } from './PictureFrame';

const natural = { width: 30, height: 20 };

/** A flag of the flag set. The edge keeps white flags apart from a white page. */
export function flag(xml: string): ImageComponent {
  return ({ style, ...props }) => (
    <PictureFrame {...props} natural={natural} style={[styles.edge, style]}>
      <SvgXml xml={xml} width="100%" height="100%" />
    </PictureFrame>
  );
}

const styles = StyleSheet.create({
  edge: {
    borderColor: ink.silver,
    borderRadius: 2,
    borderWidth: StyleSheet.hairlineWidth,
    overflow: 'hidden',
  },
});
