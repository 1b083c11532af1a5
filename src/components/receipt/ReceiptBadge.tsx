import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { readonly fill: string; readonly rim: string; readonly children: ReactNode };

/** The round sign on a receipt's upper edge. It stands first in a card without padding above. */
export function ReceiptBadge({ fill, rim, children }: Props) {
  return (
    <View style={[styles.badge, { backgroundColor: fill, borderColor: rim }]}>{children}</View>
  );
}

const size = 60;

/** The room that the card leaves above itself. */
export const badgeOverhang = size / 2;

const styles = StyleSheet.create({
  badge: {
    width: size,
    height: size,
    marginTop: -badgeOverhang,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: size / 2,
  },
});
