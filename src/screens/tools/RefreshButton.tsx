import { Pressable, StyleSheet, Text } from 'react-native';
import { getShape } from '@/shared/theme/layout';
import { palette } from '@/shared/theme/palette';
import { text } from '@/shared/theme/theme';

type Props = { readonly isFetching: boolean; readonly onPress: () => unknown };

/** Stands in place of what couldn't be loaded, unless it is being loaded again. */
export function RefreshButton({ isFetching, onPress }: Props) {
  if (isFetching) return null;

  return (
    <Pressable
      role="button"
      hitSlop={10}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text style={styles.words}>No results returned. Tap to retry.</Text>
    </Pressable>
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
  pressed: { opacity: 0.7 },
  words: { ...text.body.secondary.light, textAlign: 'center' },
});
