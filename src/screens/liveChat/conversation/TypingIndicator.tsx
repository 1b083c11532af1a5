/*
 * Shows that an agent is writing: the badge, a bubble with three dots that light up in turn, and a
 * line with the name. It runs on its own timer for as long as it is mounted, so the parent starts
 * and stops it by rendering it or not.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { color, text } from '@/shared/theme/theme';
import { bubble } from '../bubble';
import { nameOrAgent } from './describeEntry';
import { agentIconSize, LiveChatAgentIcon } from './LiveChatAgentIcon';

/**
 * Each number is both the key of a dot and the value that litDot is compared with, so they must
 * count up from 0.
 */
const dots = [0, 1, 2];
/**
 * Used twice: between badge and bubble, and in the margin of the words, 30 + 8 = 38, which puts
 * them under the bubble's left edge.
 */
const gap = 8;

export function TypingIndicator({ agentName }: { readonly agentName: string }) {
  const [litDot, setLitDot] = useState(0);
  useEffect(() => {
    // Goes 0, 1, 2, 0, a round in 1.5 seconds. The updater form reads the current dot, so one
    // timer can serve without being set up again.
    const timer = setInterval(() => setLitDot(dot => (dot + 1) % dots.length), 500);
    return () => clearInterval(timer);
  }, []);

  return (
    <View>
      <View style={styles.row}>
        <LiveChatAgentIcon agentName={agentName} />
        <View style={[bubble.shape, bubble.agent, bubble.agentCorner, styles.dots]}>
          {dots.map(dot => (
            <View key={dot} style={[styles.dot, dot === litDot && styles.lit]} />
          ))}
        </View>
      </View>
      <Text style={styles.words}>{`${nameOrAgent(agentName)} is typing`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap },
  dots: { flexDirection: 'row', gap: 5, paddingVertical: 15 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: color.special.disabledGrey },
  lit: { backgroundColor: color.special.darkBlue },
  words: { ...text.body.tertiary.grey, marginTop: 4, marginLeft: agentIconSize + gap },
});
