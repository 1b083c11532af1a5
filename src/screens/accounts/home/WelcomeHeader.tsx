import { StyleSheet, Text } from 'react-native';
import { date } from '@/shared/dates/dates';
import { getWidthPercentage } from '@/shared/theme/layout';
import { text } from '@/shared/theme/theme';
import { greet } from './greeting';

type Props = { readonly firstName: string };

export function WelcomeHeader({ firstName }: Props) {
  return (
    <Text role="heading" numberOfLines={2} style={styles.greeting}>
      {greet(date().hour, firstName)}
    </Text>
  );
}

const styles = StyleSheet.create({
  greeting: { ...text.subtitle.light, marginHorizontal: getWidthPercentage(15) },
});
