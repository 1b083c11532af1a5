import { useState } from 'react';
import { Container } from '@/components/Container';
import { EmptyState } from '@/components/EmptyState';
import { Tabs } from '@/components/Tabs';

const tabs = [
  { key: 'accounts', title: 'MY ACCOUNTS' },
  { key: 'offers', title: 'OFFERS', count: 3 },
  { key: 'messages', title: 'MESSAGES', count: 120 },
].map(tab => ({ ...tab, content: <EmptyState primaryText={`No ${tab.key}`} /> }));

export function TabsSection() {
  const [index, setIndex] = useState(0);
  return (
    <Container>
      <Tabs tabs={tabs} index={index} onIndexChange={setIndex} />
    </Container>
  );
}
