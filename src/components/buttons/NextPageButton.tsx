/*
 * Centres one `Button` at the foot of a step, with an arrow unless `textonly` is set and a
 * separator line above it on request. `usePageFoot` supplies the button's size and the margin
 * under both the line and the holder.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { palette } from '@/shared/theme/palette';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import { Button } from './Button';
import { usePageFoot } from './usePageFoot';
import type { PressHandler } from './useSinglePress';

type Props = {
  readonly text: string;
  readonly onSubmit?: PressHandler | undefined;
  readonly isDisabled?: boolean | undefined;
  /** Leaves out the arrow. */
  readonly textonly?: boolean;
  /** Stands over the content, at its container's end. */
  readonly float?: boolean;
  readonly withSeparator?: boolean;
  /**
   * Handed on to `Button`, so the default of '50%' is a minimum and not a fixed width when text is
   * large.
   */
  readonly width?: DimensionValue;
  readonly accessibilityHint?: string;
};

/** The button at the foot of a step, which leads to the next one. */
export function NextPageButton({
  text,
  onSubmit,
  isDisabled = false,
  textonly = false,
  float = false,
  withSeparator = false,
  width = '50%',
  accessibilityHint,
}: Props) {
  // The arrow follows the label of the primary button, which is light when disabled and dark
  // otherwise.
  const Arrow = isDisabled ? images.rightArrowAndroidWhite : images.rightArrowAndroidBlack;
  const { size, margin } = usePageFoot();
  return (
    <View style={[styles.holder, { marginBottom: margin }, float && styles.floating]}>
      {withSeparator && <View style={[styles.separator, { marginBottom: margin }]} />}
      <Button
        text={text}
        size={size}
        width={width}
        disabled={isDisabled}
        onPress={onSubmit}
        rightIcon={textonly ? undefined : Arrow}
        accessibilityHint={accessibilityHint}
      />
    </View>
  );
}

/**
 * The holder spans the full width so that the button stays centred even when floating takes it out
 * of the layout. `box-none` then lets touches beside the button reach the content underneath,
 * while the button still takes its own.
 */
const styles = StyleSheet.create({
  holder: { width: '100%', alignItems: 'center' },
  floating: { position: 'absolute', bottom: 0, pointerEvents: 'box-none' },
  separator: {
    alignSelf: 'stretch',
    marginHorizontal: PAGE_MARGIN,
    height: 1,
    backgroundColor: palette.grey.e0e0e0,
  },
});
