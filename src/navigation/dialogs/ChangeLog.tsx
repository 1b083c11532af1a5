/*
 * Lists the changes of an app update under two headings, features first and bug fixes after. The
 * component passes each list to `Section`, which decides whether there is anything to draw, so a
 * missing `changes` object is harmless here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getHeightPercentage } from '@/shared/theme/layout';
import { palette } from '@/shared/theme/palette';
import { text } from '@/shared/theme/theme';
import type { AppUpdates } from '@/shared/types/appFeatures';

type Props = { readonly changes: AppUpdates['changes'] };

/** What a newer version of the app brings. */
export function ChangeLog({ changes }: Props) {
  return (
    <View>
      <Section title="Features" changes={changes?.feats} />
      <Section title="Bug Fixes" changes={changes?.bugFixes} />
    </View>
  );
}

type SectionProps = { readonly title: string; readonly changes: readonly string[] | undefined };

function Section({ title, changes }: SectionProps) {
  // A list that is missing or is no array takes its heading away with it. An empty array still
  // passes, and then the heading stands alone.
  if (!Array.isArray(changes)) return null;
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      {changes.map((change, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same words may stand there twice
        <Text key={position} style={styles.change}>
          {`- ${change}`}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: getHeightPercentage(15) },
  title: { ...text.body.primary.dark, ...text.decoration.bold, textAlign: 'center' },
  change: { ...text.body.secondary.dark, color: palette.black },
});
