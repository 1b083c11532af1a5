import { Text } from 'react-native';
import type { RichText } from '@/shared/texts/RichText';
import { text } from '@/shared/theme/theme';

/** Stands inside a `Text`, whose style the runs share. */
export function TextRuns({ children }: { readonly children: RichText }) {
  if (typeof children === 'string') return children;
  return children.map((run, position) =>
    typeof run === 'string' ? (
      run
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: the same words may stand out twice.
      <Text key={position} style={text.decoration.bold}>
        {run.bold}
      </Text>
    ),
  );
}
