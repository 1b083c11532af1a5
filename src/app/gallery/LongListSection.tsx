import { FlatList } from 'react-native';
import { Card } from '@/components/accountCard/Card';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';

const accounts = Array.from({ length: 1000 }, (_, number) => ({
  topLeft: `ACCOUNT ${number + 1}`,
  topRight: 'Account Balance',
  bottomLeft: String(404_800_000 + number),
  bottomRight: 'JMD 12,500.00',
  listData: ['Available', 'Lien', 'Uncleared', 'Overdraft'].map(label => ({
    label,
    value: number,
    currency: 'JMD',
  })),
}));

const reload = () => new Promise(resolve => setTimeout(resolve, 1500));

/** Cards that open, a thousand of them, in a list that can be pulled. */
export const LongListSection = () => (
  <FlatList
    data={accounts}
    keyExtractor={account => account.topLeft}
    renderItem={({ item }) => <Card {...item} />}
    refreshControl={<PullToRefresh onRefresh={reload} />}
    // Fewer at a time, so that none is waited for while scrolling.
    maxToRenderPerBatch={3}
    windowSize={7}
    contentContainerStyle={{ padding: 20 }}
  />
);
