import { StyleSheet, Text } from 'react-native';
import { getShape } from '@/shared/theme/layout';
import { palette } from '@/shared/theme/palette';
import { text } from '@/shared/theme/theme';
import { Touchable } from './Touchable';

type Props = { readonly isFetching: boolean; readonly onPress: () => unknown };

/** Stands in place of what couldn't be loaded, unless it is being loaded again. */
export function RefreshButton({ isFetching, onPress }: Props) {
  if (isFetching) return null;

  return (
    <Touchable
      role="button"
      hitSlop={10}
      onPress={() => onPress()}
      activeOpacity={0.7}
      style={styles.button}
    >
      <Text style={styles.words}>No results returned. Tap to retry.</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    marginVertical: 15,
    paddingHorizontal: 18,
    paddingVertical: 12,
    borderRadius: getShape().ROUNDED_RECTANGLE,
    // Dark enough for white words to be read.
    backgroundColor: palette.grey['616161'],
  },
  words: { ...text.body.secondary.light, textAlign: 'center' },
});
