import { StyleSheet } from 'react-native';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { date } from '@/shared/dates/dates';
import { PAGE_MARGIN, text } from '@/shared/theme/theme';
import { greet } from './greeting';

type Props = { readonly firstName: string };

export function WelcomeHeader({ firstName }: Props) {
  return (
    <ShapeLabel role="heading" numberOfLines={2} style={styles.greeting}>
      {greet(date().hour, firstName)}
    </ShapeLabel>
  );
}

const styles = StyleSheet.create({
  greeting: { ...text.subtitle.light, marginHorizontal: PAGE_MARGIN },
});
