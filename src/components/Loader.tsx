/*
 * Lays a tinted cover with a spinner and a caption over its parent through `TopLayer`, for as long
 * as the owner keeps `toggleSpinner` true.
 */
import { StyleSheet, Text, View } from 'react-native';
import { liveRegion } from '@/platform/display/liveRegion';
import { platformOS } from '@/platform/platformOS';
import { getHeightPercentage } from '@/shared/theme/layout';
import { color, text } from '@/shared/theme/theme';
import { TopLayer } from './overlays/TopLayer';
import { Spinner } from './Spinner';

type Props = {
  readonly toggleSpinner: boolean;
  /**
   * May be empty: the layer is then labelled 'Loading' and the caption stays blank.
   */
  readonly toggleSpinnerText: string;
};

/** Covers its parent while work is in progress. */
export function Loader({ toggleSpinner, toggleSpinnerText }: Props) {
  // Nothing stays mounted between two uses, so the cover is built anew each time.
  if (!toggleSpinner) return null;
  return (
    <TopLayer label={toggleSpinnerText || 'Loading'}>
      <View style={styles.cover}>
        <Spinner size="large" color={color.special.yellow} style={styles.spinner} />
        <Text {...liveRegion} aria-label={toggleSpinnerText} style={styles.caption}>
          {toggleSpinnerText}
        </Text>
      </View>
    </TopLayer>
  );
}

/**
 * Scaling doesn't change the room a view takes in the layout: a large spinner of 36 drawn at 2.5
 * spans 90, which is 27 more on each side.
 */
const styles = StyleSheet.create({
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(1, 91, 158, .85)',
  },
  // Room for what it grows by.
  spinner: { margin: 27, transform: [{ scale: 2.5 }] },
  caption: {
    ...text.body.primary.light,
    width: '55%',
    marginTop: getHeightPercentage(platformOS === 'ios' ? 25 : 30),
    textAlign: 'center',
  },
});
