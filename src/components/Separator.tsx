/*
 * Draws a grey line of height 1 with margins above and below.
 */
import { View } from 'react-native';
import { palette } from '@/shared/theme/palette';

/**
 * A side's own margin goes before `marginVertical`, and that before the usual 15: `marginTop` 5
 * with `marginVertical` 10 leaves 5 above and 10 below.
 */
type Props = {
  readonly marginTop?: number;
  readonly marginBottom?: number;
  readonly marginVertical?: number;
  /**
   * None or 0 gives the full width.
   */
  readonly width?: number;
};

const usualMargin = 15;

/** A thin line between two parts. A margin of 0 counts as none given. */
export function Separator({ marginTop, marginBottom, marginVertical, width }: Props) {
  return (
    <View
      style={{
        height: 1,
        width: width || '100%',
        alignSelf: 'center',
        marginTop: marginTop || marginVertical || usualMargin,
        marginBottom: marginBottom || marginVertical || usualMargin,
        backgroundColor: palette.grey.e0e0e0,
      }}
    />
  );
}
