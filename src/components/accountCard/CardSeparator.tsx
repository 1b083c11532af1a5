import { StyleSheet, View } from 'react-native';
import { palette } from '@/shared/theme/palette';

/** 0 makes it invisible; its place stays. */
export function CardSeparator({ opacity = 1 }: { readonly opacity?: number }) {
  return <View style={[styles.line, { opacity }]} />;
}

const styles = StyleSheet.create({
  line: { height: 1, marginBottom: 10, backgroundColor: palette.grey.e0e0e0 },
});
