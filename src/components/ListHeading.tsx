import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { container, text } from '@/shared/theme/theme';

type Props = {
  readonly title: string;
  readonly count?: number;
  readonly style?: StyleProp<TextStyle>;
};

/** Stands over a group of a list's cards, and covers them where it stays while they scroll. */
export function ListHeading({ title, count, style }: Props) {
  return (
    <Text role="heading" style={[styles.heading, style]}>
      {title}
      {count !== undefined && <Text style={text.body.secondary.grey}> • {count}</Text>}
    </Text>
  );
}

const styles = StyleSheet.create({
  heading: {
    ...text.body.primary.dark,
    ...text.decoration.bold,
    paddingVertical: 7,
    backgroundColor: container.backgroundColor,
  },
});
