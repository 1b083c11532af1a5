/*
 * Draws the round badge that stands beside an agent's words, here and in the typing indicator.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { platformOS } from '@/platform/platformOS';
import { color, shadow, text } from '@/shared/theme/theme';

/**
 * Shared with the bubbles and the typing indicator, which reserve or skip this width to line up
 * with the badge.
 */
export const agentIconSize = 30;

/** The agent's initial, or the bank's logo for one without a name. */
export function LiveChatAgentIcon({ agentName = '' }: { readonly agentName?: string | undefined }) {
  // Destructuring takes the first whole character, even one made of two UTF-16 units, and gives
  // undefined for an empty name.
  const [initial] = agentName;
  if (!initial) return <images.zavLogoReverse width={agentIconSize} height={agentIconSize} />;

  // The light badge needs an outline against the page: a shadow on iOS, a thin ring elsewhere.
  return (
    <View aria-hidden style={[styles.badge, platformOS === 'ios' ? shadow : styles.ring]}>
      <ShapeLabel style={styles.initial}>{initial.toUpperCase()}</ShapeLabel>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    minWidth: agentIconSize,
    minHeight: agentIconSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: agentIconSize / 2,
    backgroundColor: color.light,
  },
  ring: { borderWidth: 1, borderColor: color.special.disabledGrey },
  initial: { ...text.body.secondary.dark, ...text.decoration.bold, color: color.special.darkBlue },
});
