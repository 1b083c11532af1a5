import { StyleSheet } from 'react-native';
import { color, MESSAGE_BUBBLE_BORDER_RADIUS } from '@/shared/theme/theme';

/** The look that all bubbles share. A square corner points to who spoke. */
export const bubble = StyleSheet.create({
  shape: {
    paddingVertical: 11,
    paddingHorizontal: 14,
    borderRadius: MESSAGE_BUBBLE_BORDER_RADIUS,
  },
  agent: { backgroundColor: color.light },
  agentCorner: { borderBottomLeftRadius: 0 },
  customer: { backgroundColor: color.special.darkBlue },
  customerCorner: { borderBottomRightRadius: 0 },
});
