import { useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { RefreshControl } from '@/platform/display/RefreshControl';
import { color } from '@/shared/theme/theme';

type Props = Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> & {
  readonly onRefresh: () => unknown;
  /** Given where the indicator also shows loads that no pull has started. */
  readonly refreshing?: boolean;
};

/**
 * The `refreshControl` of a ScrollView or FlatList. It spins until the promise of `onRefresh` settles.
 * An empty state belongs inside the list (`ListEmptyComponent`), so that it can be pulled too.
 */
export function PullToRefresh({ onRefresh, refreshing = false, ...control }: Props) {
  const [isPulled, setIsPulled] = useState(false);

  function refresh() {
    setIsPulled(true);
    void Promise.resolve(onRefresh()).finally(() => setIsPulled(false));
  }

  return (
    <RefreshControl
      colors={[color.special.blue, color.special.yellow]}
      tintColor={color.special.blue}
      // Android and the browser hand the list itself in as a child.
      {...control}
      refreshing={refreshing || isPulled}
      onRefresh={refresh}
    />
  );
}
