import { StyleSheet, Text, View } from 'react-native';
import { headerBackground, text } from '../../shared/theme';

/** Stands in for a scene until its screen is built. */
export function SceneToCome() {
  return (
    <View style={styles.page}>
      <Text style={text.subtitle.dark}>Coming soon</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: headerBackground.height },
});
