import { StyleSheet, Text, View } from 'react-native';
import { card, headerBackground, text } from '@/shared/theme/theme';

/** Stands where a scene has nothing else to show, on either ground. */
export const SceneNotice = ({ words }: { readonly words: string }) => (
  <View style={styles.card}>
    <Text style={styles.text}>{words}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...card.flat,
    marginTop: headerBackground.height,
    marginHorizontal: 20,
  },
  text: { ...text.body.primary.dark, textAlign: 'center' },
});
