import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconComponent, ImageComponent } from './ImageComponent';
import { ink } from './ink';
import { PictureFrame } from './PictureFrame';

const natural = { width: 24, height: 24 };

export interface GlyphProps {
  width: string;
  height: string;
  color: string;
  strokeWidth: number;
}

/** A sign in one of our colours. One that is shown tiny needs a thicker line. */
export function icon(
  Glyph: ComponentType<GlyphProps>,
  ownColor: string = ink.navy,
  lineWidth = 1.75,
): IconComponent {
  return ({ color = ownColor, ...props }) => (
    <PictureFrame {...props} natural={natural}>
      <Glyph width="100%" height="100%" color={color} strokeWidth={lineWidth} />
    </PictureFrame>
  );
}

/** A sign with room around it, on a round field of its own. */
export function badge(
  Glyph: ComponentType<GlyphProps>,
  color: string = ink.white,
  field: string = ink.darkBlue,
): ImageComponent {
  return props => (
    <PictureFrame {...props} natural={natural}>
      <View style={[styles.field, { backgroundColor: field }]}>
        <Glyph width="100%" height="100%" color={color} strokeWidth={2} />
      </View>
    </PictureFrame>
  );
}

const styles = StyleSheet.create({
  field: { borderRadius: 999, height: '100%', padding: '22%', width: '100%' },
});
