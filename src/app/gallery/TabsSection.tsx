import { useState } from 'react';
import { Card } from '@/components/accountCard/Card';
import { Container } from '@/components/Container';
import { Tabs } from '@/components/Tabs';

const tabs = [
  { key: 'own', title: 'MY ACCOUNTS' },
  { key: 'offers', title: 'OFFERS', count: 3 },
  { key: 'messages', title: 'MESSAGES', count: 120 },
].map(tab => ({ ...tab, content: <Card topLeft={tab.title} /> }));

export function TabsSection() {
  const [index, setIndex] = useState(0);
  return (
    <Container>
      <Tabs tabs={tabs} index={index} onIndexChange={setIndex} />
    </Container>
  );
}
