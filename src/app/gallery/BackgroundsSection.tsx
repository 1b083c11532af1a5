/*
 * Shows a gradient 165 high inside a container with its background graphics turned on, each with a
 * text in the colour meant for it.
 */
import { Text } from 'react-native';
import { Container } from '@/components/Container';
import { Gradient } from '@/components/grounds/Gradient';
import { text } from '@/shared/theme/theme';

export function BackgroundsSection() {
  return (
    <Container showBackgroundGraphics>
      <Gradient height={165}>
        <Text style={text.subtitle.light}>Gradient</Text>
      </Gradient>
      <Text style={[text.body.primary.dark, { padding: 20 }]}>Container with its graphics</Text>
    </Container>
  );
}
